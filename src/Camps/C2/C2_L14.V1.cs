/*
 * Tells how Fox and Pip make soup, as six pages that each pair spoken lines with one picture. V1
 * hands the pages to Story, and a static method builds each picture from a place, friends and
 * pictures. Later pieces in a view lie over earlier ones, so the order of arguments decides who is
 * behind the pot or the table. Times inside a view have to agree with each other, above all in
 * Splash. In the queue nine places meet seven names, so Zip leaves the last two unused, near where
 * Panda and Bear stand.
 */
namespace Kestova.Camps;

// The soup is told about from under the ground on.
public sealed partial class C2_L14
{
    /// <summary>
    /// Lines and picture must stay in one pair, because the words name what is seen. "One potato,
    /// two potatoes, corn and a herb" goes with Splash, where two potatoes, the corn and the herb
    /// fall in just that order, so a change to the sentence needs the same change there.
    /// </summary>
    public Node V1() => Story(
        ([("fox proud", "Look at my garden! I have potatoes, corn and onions."), ("pip hungry", "I'm hungry, Fox. Let's make soup!")], AboveAndBelow()),
        ([("pip", "I have a pot. It's a very big pot!")], SomebodyIsIn()),
        ([("fox cries", "I have an onion. Oh, my eyes!"), ("pip cries", "My eyes, too!")], TheyCryALake()),
        ([("fox", "One potato, two potatoes, corn and a herb!"), ("pip", "Splash! Into the pot!")], Splash()),
        ([("bear hungry", "Mmm! What is that? It smells so good!"), ("mouse", "It's soup! Wait your turn, Bear!")], TheLineHasNoEnd()),
        ([("fox", "Here you are! Soup for everyone!"), ("bear yummy", "Thank you, Fox! Thank you, Pip!")], AtNightTheyEat()));

    // A mouse lives down there, and knows where to look.
    static Node AboveAndBelow() => View(Place.Garden, 1.3f, 0, 260,
        Friend("fox", -440, Pose.Stand, .85f, -60).Does(Pose.Promise, .5f),
        Pic(Corn, -90, 130, 420),
        Friend("pip", 1150, Pose.Stand, 1, -60).Moves(530, -60, 1.6f, .8f).Does(Pose.Shoulders, 4),
        Earth(),
        Buried(Potato, -690, -230, 300),
        Buried(Potato, -430, -290, 250),
        Buried(Onion, 60, -230, 300),
        Buried(Onion, 330, -280, 250),
        Oval(710, -270, 360, 300, "#4A2E20", "#2F1C14"),
        Friend("🐁", 710, Pose.Eat, 1, -400),
        Pic(Potato, 600, -360, 150));

    /// <summary>
    /// The ground reaches from -610 up to -50, since it is 560 high around -330, and the tufts at
    /// -60 cover its upper edge. Both are one node, so V2 and V3 can shift them together with At.
    /// </summary>
    static Node Earth() => AsOne(
        Flat("earth", 0, -330, 2000, 560, "#9A6440", 0),
        Pic("tufts", 0, -60, 2000));

    /// <summary>
    /// The hollow is listed first so that the thing lies on it. It is a little wider than the thing
    /// and a little lower: a potato of 300 gets an oval of 324 by 294.
    /// </summary>
    static Node Buried(Sprite thing, float x, float y, float size) => AsOne(
        Oval(x, y, size * 1.08f, size * .98f, "#6B4229", "#54331F"),
        Pic(thing, x, y, size));

    // There is room for somebody in it, and for somebody more.
    static Node SomebodyIsIn() => View(Place.Kitchen, 1.5f, -200, 40,
        Friend("pip", 160, Pose.Cheer, 1.25f, -700).Moves(160, -90, .9f, .4f).Sounds("fx:pop", .9f),
        Friend("🐈", 450, Pose.Stand, .9f, -500).Moves(450, -60, 1.8f, .4f),
        Pic(ThePot, 200, -190, 1050),
        Friend("fox", -660, Pose.Think, 1.3f, -540).Looks(8, 6).Feels(Feeling.Surprised, 1));

    /// <summary>
    /// The water comes after Fox and Pip, so it covers them up to -265, while the pieces listed
    /// after it stay in sight. The duck sets off at .5 and drifts from -190 to 260 over the next 5.
    /// </summary>
    static Node TheyCryALake() => View(Place.Kitchen, 1.7f, 300, 60,
        Friend("fox", -560, Pose.Cry, 1.4f, -520).FacingRight(),
        Friend("pip", 610, Pose.Stand, 1.35f, -480).Feels(Feeling.Worried).Does(Pose.Cry, 2.6f),
        Flat("water", 0, -430, 2000, 330, "#63B8F5", 0),
        Pic(Sorry, 20, -60, 560).Trembles(1.4f).Trembles(3.6f),
        Pic("rubber-duck", -190, -290, 200).Moves(260, -290, .5f, 5)).Bare();

    // First all of it stands on a shelf above the pot.
    static Node Falls(Sprite thing, float x, float at) => Pic(thing, x, 300, 230)
        .Moves(30 + (x - 70) * .5f, -90, at, .5f)
        .Grows(.7f, at, .5f)
        .Sounds("fx:splash", at + .4f);

    // Her dress gets one more colour each time.
    static Node Splash() => View(Place.Kitchen, Mood.Evening, 1.5f, -200, 60,
        Near("ladder", -480, -130, 860),
        Friend("fox", -440, Pose.Throw, .75f, 0).FacingRight(),
        Plank(100, 185, 860, 40),
        Friend("pip", 650, Pose.Clap, 1.5f, -560).Looks(-8, 4),
        Pic(ThePot, 30, -240, 800).Floating(),
        Falls(Potato, -200, 3.6f),
        Falls(Potato, 0, 4),
        Falls(Corn, 200, 4.4f),
        Falls(TheHerb, 400, 4.8f),
        Pic("💦", 30, 130, 300).Comes(4.1f).Leaves(6),
        Stain(600, -255, "#C98E5C", 4.1f),
        Stain(720, -220, "#C98E5C", 4.5f),
        Stain(660, -170, Color.Yellow, 4.9f),
        Stain(580, -160, "#57C568", 5.3f));

    /// <summary>
    /// A stain shows when something lands. Falls takes .5 from shelf to pot, so each stain in
    /// Splash comes .5 after its own thing sets off: the first potato at 3.6 and its brown stain at
    /// 4.1, the herb at 4.8 and the green one at 5.3. Change both times together.
    /// </summary>
    static Node Stain(float x, float y, Color color, float at) => Oval(x, y, 64, 54, color).Comes(at);

    // It goes up the street, and comes in again on the other side.
    static Node TheLineHasNoEnd() => View(Place.Street, Mood.Evening, 1.2f, 0, 60,
    [
        .. new[] { "grandma", "owl", "mei", "zarir", "grandpa", "dad", "rabbit" }
            .Zip(SideBySide(9, 215), (who, x) => Friend(who, x, Pose.Stand, .42f, -90).FacingRight()),
        Friend("panda", 830, Pose.Stand, .95f, -290),
        Friend("bear", 1150, Pose.Stand, 1.45f, -560).Moves(330, -560, .2f, .8f).Feels(Feeling.Hungry).Looks(-8, -4),
        Plank(-560, -440, 1000, 300),
        Pic(TheSoup, -640, -150, 520).Floating(),
        Friend("mouse", -190, Pose.Stand, .75f, -300).FacingRight().Does(Pose.Refuse, 3),
    ]);

    /// <summary>
    /// The table stands between two groups. Panda, Pip and Mouse are listed before the plank, so it
    /// hides them below its top edge at -240. Bear and Fox come after it and stand in front, larger
    /// and lower.
    /// </summary>
    static Node AtNightTheyEat() => View(Place.Street, Mood.Night, 1.4f, -200, 60,
        Near("fairy lights", 0, 400, 2000),
        Friend("panda", -90, Pose.Drink, .8f, -200, TheSoup),
        Friend("pip", 190, Pose.Clap, .85f, -220),
        Friend("mouse", -360, Pose.Drink, .75f, -200, TheSoup),
        Plank(0, -440, 2000, 400),
        Friend("bear", 640, Pose.Drink, 1.5f, -600, TheSoup).Feels(Feeling.Yummy),
        Friend("fox", -680, Pose.Hold, 1.35f, -560, TheSoup).FacingRight().Feels(Feeling.Happy));
}
