/*
 * Builds two picture stories about who owns what and returns each as a finished node. V1 follows
 * Grandpa's glasses, which sit on his head until Pip tells him so; V2 follows his walking stick,
 * which the dog carries off. Small helpers make the figures that come back from scene to scene,
 * and the stories place them anew with their own x, size and y. No state is kept between scenes,
 * so what a figure wears or holds must be given again in each view and must fit its place in the
 * order.
 */
using static Kestova.Camps.Belongings;
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// A child sees them at once: Grandpa's glasses are on his head. And his dog has the walking stick.
public sealed partial class C6_L17
{
    /// <summary>
    /// A larger size goes with a lower y, such as 2.1 with -1180, so that his head stays in the
    /// picture. The later activities of this class call this too, and some leave out y, so a new
    /// default moves him there as well.
    /// </summary>
    static Node Grandpa(float x, Pose pose, float size = 1.1f, float y = -430, Sprite? holds = null) => Friend("grandpa", x, pose, size, y, holds);

    /// <summary>
    /// The pieces go from back to front: chair, Grandpa, newspaper. At places him on the seat, so
    /// callers needn't work out his position, and they spread the array into a View beside other
    /// figures. With true the paper is turned by 180 degrees, which is why he asks about people
    /// standing on their heads.
    /// </summary>
    static Node[] InHisChair(float x, bool isUpsideDown, Node grandpa) =>
        [Pic("armchair", x, -70, 880).Floating(), grandpa.At(x, -390), Newspaper("NEWS", "🤸🏻‍♂️", x, -250, 430).Turned(isUpsideDown ? 180 : 0)];

    /// <summary>
    /// Up to Pip's line Grandpa goes through OnHead wherever he is seen; after it he goes through
    /// Wears with "round glasses". On the hill he has both, the jam jar glasses being a borrowed
    /// pair. An earlier scene without OnHead would break the joke.
    /// </summary>
    public Node V1()
    {
        // The heap further down picks from these with (i + row * 2) % 5, so the 5 must follow the
        // length. Its rows hold 5, 3 and 1 pairs from the bottom up: row 1 starts at index 2 and
        // shows 2, 3, 4, and row 2 shows only index 4. The tilt runs from -15 to 14 degrees; for i
        // 1 in row 0 it is 47 % 30 - 15 = 2.
        Sprite[] heap = ["👓", "🕶️", "🥽", "round glasses", "jam jar glasses"];
        // An entry has as many views as spoken lines, in the same order: Mei's question and
        // Grandpa's answer come with two views. Whoever adds a line should add its view.
        return new C6_L17_V1().Of(
            ([("grandpa", "Why is everybody standing on their heads today?")], Pictures(
                View(Place.LivingRoom, Mood.Day, 1.3f, [.. InHisChair(-200, true, OnHead(Grandpa(0, Pose.Sit, 1.3f))), Friend("mei", 600, Pose.Think, 1.2f)]))),
            ([("mei", "Grandpa, where are your glasses?"), ("grandpa", "That's a good question!")], Pictures(
                View(Place.LivingRoom, 1.8f, -300, 40, Friend("mei", 260, Pose.Ask, 1.9f, -640), OnHead(Grandpa(-620, Pose.Sit, 1)).Feels(Feeling.Surprised)),
                View(Place.LivingRoom, 2.2f, 300, 40, OnHead(Grandpa(0, Pose.Think, 1.8f, -900))))),
            ([("jun", "Whose glasses are these?"), ("mum", "They're mine! Hello, summer!")], Pictures(
                View(Place.LivingRoom, 1.6f, 300, Friend("jun", -420, Pose.Crawl, 1.5f, -430).FacingRight(), Pic("🕶️", 330, -200, 620).Floating().Wobbles(5, .4f)),
                View(Place.Garden, 1.5f, 0, 40, Pic("🌴", 620, 60, 900).Floating(), Wears(Friend("mum", -200, Pose.Cheer, 1.2f, -560), "🕶️", .8f), Pic("☀️", -720, 250, 300)))),
            ([("fox", "And these?"), ("bear", "They're mine. I read underwater!")], Pictures(
                View(Place.Bathroom, 1.5f, -200, 40, Friend("fox", -460, Pose.Shrug, 1.5f, -480), Pic("🥽", 330, -170, 640).Floating().Wobbles(5, .4f)).Bare(),
                View(Place.Bathroom, 1.6f, 200, 40,
                    Wears(Friend("bear", 0, Pose.Hold, 1.3f, -330, "📖"), "🥽", .8f, -.14f), Box(0, -120, 2000, 900, 0, "#6BC3F550"),
                    Pic("🫧", -480, 60, 260).Moves(-480, 300, .1f, 3), Pic("🫧", 460, -100, 200).Moves(460, 250, .1f, 3),
                    Pic("rubber-duck", 600, 360, 300).Bobs(0, 20, .4f)).Bare())),
            ([("owl", "Are these yours, Grandpa?")], Pictures(
                View(Place.LivingRoom, 1.7f, 0, 40, Friend("owl", -560, Pose.Point, 1.4f, -400).FacingRight(), OnHead(Grandpa(560, Pose.Think, 1.15f, -400)), NearTable(-150, "#F2B36B"), Pic("jam jar glasses", 0, -90, 640).Floating()))),
            ([("grandpa", "I can see an ant on the moon! No, they aren't mine.")], Pictures(
                View(Place.Hills, Mood.Night, 1.4f, 200, 40, Wears(OnHead(Grandpa(-500, Pose.PointUp, 1.3f, -560)), "jam jar glasses", .8f), Big("🌕", 430, 80, 840), Pic("ant laughs", 400, 100, 330).Moves(500, 140, .5f, 3)))),
            ([("grandma", "Whose glasses are in my soup?"), ("zarir", "Mine. The nose is mine, too.")], Pictures(
                View(Place.Kitchen, 1.7f, 200, 40, Friend("grandma", -560, Pose.Mouth, 1.15f, -400), Pic("nose glasses", 230, 130, 420).Moves(230, 190, .3f, .6f).Moves(230, 130, 1.2f, .6f), Pic("boiling-pot", 230, -170, 860)),
                View(Place.Kitchen, 2.2f, -300, 40, Wears(Friend("zarir", 0, Pose.Shrug, 1.8f, -680), "nose glasses", .8f, -.02f), Pic("💧", 130, 30, 130).Moves(130, -330, .4f, .6f)))),
            ([("mum", "So many glasses, and none of them are Grandpa's!")], Pictures(
                View(Place.LivingRoom, Mood.Day, 1.6f, [Wears(Wears(Friend("mum", -690, Pose.Head, 1.05f, -250), "🕶️", .8f), "👓", .8f, -.35f), Wears(Wears(Friend("jun", 700, Pose.Shoulders, 1.25f, -270), "🥽", .8f), "🕶️", .8f, -.4f), NearTable(-190, "#F2B36B"),
                    // They lie in a heap.
                    .. Enumerable.Range(0, 3).Reverse().SelectMany(row => SideBySide(5 - row * 2, 260).Select((x, i) => Pic(heap[(i + row * 2) % 5], x, -240 + row * 130, 330).Floating().Turned((i * 47 + row * 31) % 30 - 15)))]))),
            ([("grandpa", "Hmm. What's that up there?")], Pictures(View(Place.LivingRoom, 2.6f, -200, 40, OnHead(Grandpa(0, Pose.Think, 2.1f, -1180)).Looks(0, -8, 1.2f)))),
            ([("pip", "Grandpa! They're on your head!")], Pictures(View(Place.LivingRoom, 1.5f, 200, Friend("pip", -460, Pose.PointUp, 1.6f, -460).FacingRight().Feels(Feeling.Laughs), OnHead(Grandpa(360, Pose.Head, 1.25f, -500)).Feels(Feeling.Surprised)))),
            ([("grandpa", "They're mine! Now I can read the news.")], Pictures(
                View(Place.LivingRoom, 1.3f, -200, [.. InHisChair(0, false, Wears(Grandpa(0, Pose.Sit, 1.3f), "round glasses")), Friend("pip", -660, Pose.Clap, 1.1f, -430), Friend("mei", 660, Pose.Cheer, 1.1f, -430)]))),
            ([("grandpa", "\"Grandpa can't find his glasses.\" Who wrote that?")], Pictures(
                View(Place.LivingRoom, 1.6f, 300, Wears(Grandpa(-560, Pose.Mouth, 1.2f, -500), "round glasses"), Newspaper("GRANDPA CAN'T FIND HIS GLASSES", Doing("grandpa", Pose.Think), 130, 40, 700), Friend("owl", 730, Pose.Hold, 1.1f, -430, "✏️").Feels(Feeling.Shy)))));

        // The first page stays as it is and the rest go through Later, so two views don't both
        // start out on show. An entry with one view gets no Later at all.
        static Node Pictures(params IReadOnlyList<Node> pages) => new Node("page") { With = { pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
    }

    // The dog loves sticks, and Grandpa runs like a boy.
    public Node V2()
    {
        // This dog has the stick in his mouth or paws by default, so it serves only the first
        // three scenes. Once he has let go of it, the scenes use Friend(Dog, ...) and draw the
        // stick by itself or give it to Grandpa.
        static Node Hound(float x, Pose pose, float size = 1.2f, float y = -430) => Friend(Dog, x, pose, size, y, Stick);
        // In the last scene the stick's Moves and Turns share the start .3 and the length 1.6, so
        // it spins twice (-720 degrees) just while it flies. Speaks gives the dog's lines the
        // bear's voice.
        return new C6_L17_V2().Tells(
            ("grandpa", "And whose dog has my walking stick?", View(Place.Park, 1.5f, 200,
                Hound(-330, Pose.Hold, 1.6f, -560).Feels(Feeling.Happy), Grandpa(560, Pose.Shoulders, .9f).Feels(Feeling.Surprised))),
            (Dog, "Woof! Mine!", View(Place.Park, 1.3f, -200, Grandpa(-700, Pose.Beg, 1), Hound(-200, Pose.Run, 1.3f).FacingRight().Moves(560, -430, .4f, 2), Pic("💨", -420, -300, 260).Comes(.4f))),
            ("grandpa", "No, it's mine! Come back!", View(Place.Hills, 1.3f, 0, 40, Grandpa(-860, Pose.Run, 1.2f).FacingRight().Moves(-300, -430, .1f, 2), Hound(100, Pose.Run, 1.1f).FacingRight().Moves(620, -430, .1f, 2))),
            ("jun", "Grandpa, you can run!", View(Place.Street, 1.6f, 0, 40, Friend("jun", -560, Pose.Jump, 1.2f).Feels(Feeling.Surprised), Grandpa(-100, Pose.Run, 1.35f, -500).FacingRight().Moves(420, -500, .1f, 2), Pic("💨", -60, -330, 300))),
            ("grandpa", "Of course I can! That's my stick!",
                View(Place.Park, 1.3f, 100, AsOne(SideBySide(2, 300).Select(x => Pic("fence", x - 60, -300, 330).Floating())), Grandpa(-660, Pose.Jump, .95f).Moves(-60, -130, .3f, .8f),
                    Pic(Stick, 640, -250, 330))),
            (Dog, "Woof … yours.", View(Place.Park, 1.8f, -300, 40, Friend(Dog, 200, Pose.SitOnTheGround, 1.7f, -450).Feels(Feeling.Tired), Pic(Stick, -330, -210, 500).Floating().Turned(70))),
            ("grandpa", "Thank you. But I don't need it!", View(Place.Park, Mood.Evening, 1.4f, 200, 40,
                Grandpa(-120, Pose.Hold, 1.25f, -440, Stick).Does(Pose.Dance, 1.2f), Friend("jun", -660, Pose.Clap, 1.1f), Friend(Dog, 560, Pose.SitOnTheGround, 1.2f))),
            ("grandpa", "Fetch!", View(Place.Park, Mood.Evening, 1.3f, -200, 40,
                Friend(Dog, -560, Pose.Laugh, 1.2f), Pic(Stick, -200, 100, 260).Moves(820, 330, .3f, 1.6f).Turns(-720, .3f, 1.6f), Grandpa(-160, Pose.Run, 1.2f).FacingRight().Moves(420, -430, .3f, 2)))).Speaks(Dog, with: "bear");
    }
}
