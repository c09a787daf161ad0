/*
 * Draws the story and the talk of the soup lesson as single large pictures. V1 pairs its spoken
 * lines with six pictures, each built by a method of its own, and V5 lists its lines first and its
 * pictures after them. The pictures share small helpers for earth, buried things, falling food and
 * stains. Within a picture, what is listed later lies in front, and the story relies on this to
 * put somebody behind a table, in the water or in the ground.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The soup is told about from under the ground to the end of a very long line; and then there is no more.
public sealed partial class C2_L14
{
    /// <summary>
    /// The delays inside the pictures are fitted to these lines. In the fourth, Fox counts the food
    /// first and nothing falls before 3.6, when it is Pip's turn to say "Splash!"; in the third,
    /// Pip begins to cry only at 2.6, after Fox has spoken. When a line gets longer or changes
    /// places, look at the times in its picture.
    /// </summary>
    public Node V1() => Story(
        ([("fox proud", "Look at my garden! I have potatoes, corn and onions."), ("pip hungry", "I'm hungry, Fox. Let's make soup!")], AboveAndBelow()),
        ([("pip", "I have a pot. It's a very big pot!")], SomebodyIsIn()),
        ([("fox cries", "I have an onion. Oh, my eyes!"), ("pip cries", "My eyes, too!")], TheyCryALake()),
        ([("fox", "One potato, two potatoes, corn and a herb!"), ("pip", "Splash! Into the pot!")], Splash()),
        ([("bear hungry", "Mmm! What is that? It smells so good!"), ("mouse", "It's soup! Wait your turn, Bear!")], TheLineHasNoEnd()),
        ([("fox", "Here you are! Soup for everyone!"), ("bear yummy", "Thank you, Fox! Thank you, Pip!")], AtNightTheyEat()));

    // A mouse lives down there, and knows where to look.
    static Node AboveAndBelow() => View(new(Place.Garden), 1.3f, 0, 260,
        Friend("fox", -440, Pose.Stand, .85f, -60).Does(Pose.Promise, .5f),
        Pic(Corn, -90, 130, 420).Floating(),
        Friend("pip", 1150, Pose.Stand, 1, -60).Moves(530, -60, 1.6f, .8f).Does(Pose.Shoulders, 4),
        Earth(),
        Buried(Potato, -690, -230, 300),
        Buried(Potato, -430, -290, 250),
        Buried("🧅", 60, -230, 300),
        Buried("🧅", 330, -280, 250),
        Oval(710, -270, 360, 300, "#4A2E20", "#2F1C14"),
        Friend("🐁", 710, Pose.Eat, 1, -400),
        Pic(Potato, 600, -360, 150).Floating());

    /// <summary>
    /// The ground reaches from -610 up to -50, and the tufts at -60 hide its straight upper edge.
    /// It has to come after Fox and Pip, whose feet it covers, and before the buried things, which
    /// it would hide.
    /// </summary>
    static Node Earth() => AsOne(
        Flat("earth", 0, -330, 2000, 560, "#9A6440", 0),
        Pic("tufts", 0, -60, 2000).Floating());

    /// <summary>
    /// The dark hole is listed first and is a little wider than the thing, so a rim shows at the
    /// sides: for size 300 it is 324 wide and 294 high.
    /// </summary>
    static Node Buried(Sprite thing, float x, float y, float size) => AsOne(
        Oval(x, y, size * 1.08f, size * .98f, "#6B4229", "#54331F"),
        Pic(thing, x, y, size).Floating());

    // There is room for somebody in it, and for somebody more.
    static Node SomebodyIsIn() => View(new(Place.Kitchen), 1.5f, -200, 40,
        Friend("pip", 160, Pose.Cheer, 1.25f, -700).Moves(160, -90, .9f, .4f).Sounds("fx:pop", .9f),
        Friend("🐈", 450, Pose.Stand, .9f, -500).Moves(450, -60, 1.8f, .4f),
        Pic("pot", 200, -190, 1050).Floating(),
        Friend("fox", -660, Pose.Think, 1.3f, -540).Looks(8, 6).Feels(Feeling.Surprised, 1));

    /// <summary>
    /// The water reaches up to -265. Fox and Pip are listed before it and so stand in it, while the
    /// onion and the duck come after it and swim on top. The duck takes 5 to cross from -190 to
    /// 260, so it is on its way during both lines.
    /// </summary>
    static Node TheyCryALake() => View(new(Place.Kitchen), 1.7f, 300, 60,
        Friend("fox", -560, Pose.Cry, 1.4f, -520).FacingRight(),
        Friend("pip", 610, Pose.Stand, 1.35f, -480).Feels(Feeling.Worried).Does(Pose.Cry, 2.6f),
        Flat("water", 0, -430, 2000, 330, "#63B8F5", 0),
        Pic(Sorry, 20, -60, 560).Floating().Trembles(1.4f).Trembles(3.6f),
        Pic("rubber-duck", -190, -290, 200).Floating().Moves(260, -290, .5f, 5)).Bare();

    // First all of it stands on a shelf above the pot.
    static Node Falls(Sprite thing, float x, float at) => Pic(thing, x, 300, 230).Floating()
        .Moves(30 + (x - 70) * .5f, -90, at, .5f)
        .Grows(.7f, at, .5f)
        .Sounds("fx:splash", at + .4f);

    // Her dress gets one more colour each time.
    static Node Splash() => View(new(Place.Kitchen, Mood.Evening), 1.5f, -200, 60,
        Near("ladder", -480, -130, 860),
        Friend("fox", -440, Pose.Throw, .75f, 0, Potato).FacingRight(),
        Plank(100, 185, 860, 40),
        Friend("pip", 650, Pose.Clap, 1.5f, -560).Looks(-8, 4),
        Pic("pot", 30, -240, 800).Floating(),
        Falls(Potato, -200, 3.6f),
        Falls(Potato, 0, 4),
        Falls(Corn, 200, 4.4f),
        Falls("🌿", 400, 4.8f),
        Pic("💦", 30, 130, 300).Floating().Comes(4.1f).Leaves(6),
        Stain(600, -255, "#C98E5C", 4.1f),
        Stain(720, -220, "#C98E5C", 4.5f),
        Stain(660, -170, Color.Yellow, 4.9f),
        Stain(580, -160, "#57C568", 5.3f));

    /// <summary>
    /// Each stain comes .5 after its food begins to fall, which is when the fall ends, and .1 after
    /// the splash. The first potato starts at 3.6, so its stain comes at 4.1. The colours go with
    /// the food: brown twice, then yellow, then green.
    /// </summary>
    static Node Stain(float x, float y, Color color, float at) => Oval(x, y, 64, 54, color).Comes(at);

    // It goes up the street, and comes in again on the other side.
    static Node TheLineHasNoEnd() => View(new(Place.Street, Mood.Evening), 1.2f, 0, 60,
    [
        .. new[] { "grandma", "owl", "mei", "zarir", "grandpa", "dad", "rabbit" }
            .Zip(SideBySide(9, 215), (who, x) => Friend(who, x, Pose.Stand, .42f, -90).FacingRight()),
        Friend("panda", 830, Pose.Stand, .95f, -290),
        Friend("bear", 1150, Pose.Stand, 1.45f, -560).Moves(330, -560, .2f, .8f).Feels(Feeling.Hungry).Looks(-8, -4),
        Plank(-560, -440, 1000, 300),
        Pic("soup", -640, -150, 520).Floating(),
        Friend("mouse", -190, Pose.Stand, .75f, -300).FacingRight().Does(Pose.Refuse, 3),
    ]);

    /// <summary>
    /// The table divides the guests. Panda, Pip and the mouse are listed before it and sit behind;
    /// the bear and Fox come after it and are drawn larger, so they seem to be nearer.
    /// </summary>
    static Node AtNightTheyEat() => View(new(Place.Street, Mood.Night), 1.4f, -200, 60,
        Near("fairy lights", 0, 400, 2000),
        Friend("panda", -90, Pose.Drink, .8f, -200, "soup"),
        Friend("pip", 190, Pose.Clap, .85f, -220),
        Friend("mouse", -360, Pose.Drink, .75f, -200, "soup"),
        Plank(0, -440, 2000, 400),
        Friend("bear", 640, Pose.Drink, 1.5f, -600, "soup").Feels(Feeling.Yummy),
        Friend("fox", -680, Pose.Hold, 1.35f, -560, "soup").FacingRight().Feels(Feeling.Happy));

    /// <summary>
    /// Picture and line go together by position, so one can't be moved without the other. There are
    /// nine lines and ten pictures: the last one, with the pot on the bear's head, has no line of
    /// its own and ends the talk. Time passes too: evening begins with the fifth picture and night
    /// with the ninth. The eighth is drawn on paper, but the market seen through its opening is set
    /// to evening as well, to fit its neighbours.
    /// </summary>
    public Node V5() => TalkInPictures(
        [
            ("bear hungry", "Mmm! What's in the pot, Pip?"),
            ("pip happy", "Soup! Corn, herbs and an onion!"),
            ("mouse worried", "Onions? Do you like onions, Bear?"),
            ("bear cries", "Yes, I do! I'm so happy!"),
            ("pip happy", "Here you are, Mouse."),
            ("mouse effort", "Thank you! It's very hot!"),
            ("bear hungry", "My bowl is empty. More, please!"),
            ("pip surprised", "Oh! There's no more soup!"),
            ("bear", "Wait! I can wash the pot!"),
        ],
        View(new(Place.Market), 1.4f, 200, 60,
            Friend("pip", 420, Pose.Stand, 1.05f, -260),
            Plank(0, -450, 2000, 340),
            Pic("pot", 60, -140, 560).Floating(),
            Friend("bear", -540, Pose.Ask, 1.5f, -620).FacingRight().Feels(Feeling.Hungry).Looks(8, -2)),
        // She stirs as quickly as she can.
        View(new(Place.Market), 1.8f, -200, 0,
            Friend("pip", 0, Pose.Cheer, 1.5f, -400).Feels(Feeling.Happy),
            Pic("pot", 0, -340, 1000).Floating(),
            Oval(0, -180, 600, 110, "#FFB03A", "#E8701E"),
            Pic(Corn, -200, -90, 270).Floating().Wobbles(12, .3f).Wobbles(12, 1.3f),
            Pic("🌿", 0, -110, 230).Floating().Wobbles(12, .5f).Wobbles(12, 1.5f),
            Pic("🧅", 200, -100, 240).Floating().Wobbles(12, .3f).Wobbles(12, 1.3f)),
        View(new(Place.Market), 1.4f, 300, 40,
            Pic("🧅", 260, -190, 640).Floating(),
            Friend("mouse", -330, Pose.Shrug, 1.1f, -400).FacingRight().Feels(Feeling.Worried).Looks(8, 4)),
        View(new(Place.Market), 1.9f, -300, 0,
            Friend("bear", 0, Pose.Eat, 1.9f, -760, "🧅").Feels(Feeling.Cries),
            Friend("🐦", 640, Pose.Cry, .9f, -330)),
        // She could swim in it.
        View(new(Place.Market, Mood.Evening), 1.4f, 200, 60,
            Friend("mouse", 590, Pose.Stand, .8f, -200).Feels(Feeling.Surprised).Looks(-8, -8),
            Friend("pip", -590, Pose.Hold, 1.4f, -540).FacingRight().Feels(Feeling.Happy),
            Plank(300, -480, 1500, 340),
            Pic("soup", 130, -140, 760).Floating().Moves(330, -140, .3f, .6f)),
        View(new(Place.Market, Mood.Evening), 1.8f, 300, 0,
            Friend("mouse", -330, Pose.Shout, 1.5f, -560).FacingRight().Feels(Feeling.Effort),
            Pic("soup", 370, -230, 860).Floating().Turns(5, .4f, .3f).Turns(-3, .9f, .3f),
            Pic("💨", 20, 60, 260).Floating().Moves(260, 40, .3f, .6f)),
        View(new(Place.Market, Mood.Evening), 1.9f, -200, 0,
            Friend("bear", 0, Pose.Beg, 1.7f, -620).Feels(Feeling.Hungry).Looks(0, -6),
            Pic("plain-bowl", 0, 430, 520).Floating().Turned(180)),
        // From the bottom of the pot one sees why.
        View(new(Place.Paper), 1, 0, 0,
            Box(0, 0, 2000, 1200, 0, "#C93A42", "#6B1A28"),
            Group("opening", 0, 60, 1180, 800, new Mask { Radius = 400 },
                Landscape(new(Place.Market, Mood.Evening), 1.3f, 0, -200),
                Friend("pip", 0, Pose.Head, 1.45f, -560).Feels(Feeling.Surprised).Looks(0, -8)),
            Box(0, 60, 1220, 840, 420, Color.Clear).Edged(30, "#F06A6A"),
            Pic("🥄", 560, -330, 330).Turned(40).Floating()),
        View(new(Place.Market, Mood.Night), 1.5f, 200, 60,
            Pic(Legs, 60, -60, 1000).Floating().Wobbles(4, .3f).Wobbles(4, 1.2f),
            Friend("pip", 700, Pose.Laugh, 1.25f, -480),
            Friend("mouse", -640, Pose.Laugh, 1.15f, -440).FacingRight()),
        // Now it fits him.
        View(new(Place.Market, Mood.Night), 1.7f, 0, 40,
            Friend("bear", 0, Pose.Promise, 1.45f, -520, wears: "pot").Feels(Feeling.Proud),
            Friend("pip", 640, Pose.Clap, 1.2f, -440),
            Friend("mouse", -600, Pose.Clap, 1.1f, -430).FacingRight()));
}
