/*
 * Holds the cover, places, hosts, words and phrases of the lesson, its first scene, and constants
 * and colours that other scenes use too. V1 is a told story: one table pairs each spoken line with
 * its page, and is then split into lines for Tell and film nodes for the part. Larger pages are
 * built by static methods of their own. Helpers such as Dim and TurnedOff make the unlit look from
 * the ordinary sprite, so a page only names the thing.
 */
namespace Kestova.Camps;

/// <summary>Fox was in a puddle: light on, water on, machine on.</summary>
public sealed partial class C1_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("On, off, wash!", "🧼");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Bathroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Room,
        Place.Garden,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// Dim uses TV and Radio as patterns in its switch, and patterns must be constants. V8 has to
    /// write C1_L08.Radio, because its local function Radio hides the name there.
    /// </summary>
    const string Light = "💡", TV = "📺", Radio = "📻";

    /// <summary>
    /// Opposites share one thing, so that only the state differs between the cards: the torch for
    /// on and off, the T-shirt for dirty and clean.
    /// </summary>
    public override Word[] Words =>
    [
        new("on", "🔦"),
        new("off", TorchAtRest),
        new("light", Light),
        new("TV", TV),
        new("radio", Radio),
        new("wash", Doing("fox", Pose.Wash)),
        new("dirty", Dirty("👕")),
        new("clean", "👕"),
    ];

    /// <summary>
    /// An entry is a bare sentence or a sentence with its picture, and both are converted to
    /// Phrase. Here only the dress brings a picture.
    /// </summary>
    public override Phrase[] Phrases => ["Turn on the light.", ("The dress is dirty.", Dirty("👗")), "Wash your hands."];

    /// <summary>
    /// TurnedOff tints with it, and V8 gives it to the lamp that isn't lit, so a change shows in
    /// both. A Color converted from a string can't be const.
    /// </summary>
    static readonly Color dark = "#75809A";

    /// <summary>A thing that is dark while it is off.</summary>
    internal static Node TurnedOff(Sprite thing, float size) => new("off")
    {
        Size = new(size, size),
        With = { new Picture(thing) { Color = dark, Touchable = false } },
    };

    /// <summary>It shines, and what comes out of it shows beside it.</summary>
    internal static Node TurnedOn(Sprite thing, float size, Sprite? sound = null) => Group("on", 0, 0, size, size,
        GlowAt(0, 0, size * 2.1f), Pic(thing, 0, 0, size), sound is null ? null : Big(sound, size * .48f, size * .44f, size * .38f));

    /// <summary>
    /// Where many like things are strewn over a page, their offsets come from remainders of the
    /// index, so they are the same each time the scene is built. In the shower, drop 8 is moved 8 %
    /// 3 * 30 = 60 sideways and 8 * 5 % 7 * 24 = 120 upwards, and its start is 8 % 4 * .3 = 0.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L08_V1();
        (string Who, string Line, Node Page)[] pages =
        [
            ("pip", "Oh, Fox! You are so dirty!", InThePuddle()),
            ("pip", "Turn on the light, please.", Page(Place.LivingRoom, Mood.Night, Darkness("#0B1030E6"), Eyes(-300, 60, 1.7f), Eyes(420, -130, .9f))),
            ("fox", "The light is on! Now I can see.", InTheLight()),
            ("pip", "Turn off the radio, please.", Page(Place.Kitchen,
                Pic(Radio, 260, -270, 980),
                Muddy(Friend("fox", 230, Pose.Dance, .8f, -45).AtIt()).Feels(Feeling.Laughs),
                Pawprint(80, -330, 1.6f, 20),
                Muddy(Friend("pip", -560, Pose.Ears, 1.7f, -620)).Feels(Feeling.Worried),
                Pic("🎵", -90, 330, 170).Bobs(0, 60, .2f, .5f),
                Pic("🎶", 640, 330, 210).Bobs(0, 70, .5f, .5f)).Calm()),
            ("fox", "The radio is off.", Page(Place.Kitchen, Mood.Night,
                Muddy(Friend("fox", -100, Pose.Hush, 1.75f, -560)).Looks(7, 5),
                Dim(Radio, -140, -380, 860),
                Pic("cat sleeps", 560, -230, 620))),
            ("pip", "Turn off the TV, please.", Page(Place.LivingRoom, Mood.Evening,
                GlowAt(90, 0, 1300),
                Pic(TV, 130, -30, 720), Friend("🐁", 96, Pose.Dance, .62f, -85).AtIt(),
                Muddy(Friend("fox", -490, Pose.Eat, 1.5f, -480, "🍿")).Looks(8),
                Muddy(Friend("pip", 690, Pose.Ask, 1.2f, -430)).Feels(Feeling.Worried).Looks(-8))),
            ("fox", "The TV is off.", InTheDarkScreen()),
            ("pip", "Turn on the water.", Page(Place.Bathroom,
                Bath(-140, -270, 1500, Muddy(Bathing(-260, Pose.Shoulders, 1.3f, -300)).Feels(Feeling.Shy).Looks(8, -8)),
                Pic(DryShower, 130, 350, 400),
                Muddy(Friend("pip", 640, Pose.PointUp, 1.2f, -400)))),
            ("fox", "Brrr! The water is on!", Page(Place.Bathroom,
                Muddy(Bathing(-60, Pose.Shoulders, 2, -900)).Feels(Feeling.Scared).Trembles(),
                Pic("🚿", 330, 330, 560),
                AsOne(InRows(14, 7, 110, 210, 0, 90).Select((at, i) => Pic("💧", at.X + i % 3 * 30, at.Y + i * 5 % 7 * 24, 70 + i % 3 * 20).Moves(at.X - 60, at.Y - 380 + i * 5 % 7 * 50, i % 4 * .3f, .8f))),
                Friend("🦆", 640, Pose.Laugh, 1.2f, -400)).Calm()),
            ("pip", "Wash, wash, wash!", Page(Place.Bathroom,
                Bathing(-60, Pose.Head, 1.8f, -620).Feels(Feeling.Laughs).Wobbles(6, .2f).Wobbles(6, 1),
                FoamAt(-560, -260, 1300), FoamAt(520, -290, 1300), FoamAt(-30, -420, 1500),
                Friend("pip", 560, Pose.Hold, 1, -130, "🧽").Feels(Feeling.Happy),
                FoamAt(600, -330, 900),
                Pic("🫧", -560, 260, 260).Bobs(0, 50, .2f, 1),
                Pic("🫧", 330, 380, 180).Bobs(0, 60, .6f, 1)).Calm()),
            ("fox", "Turn off the water, please.", InTheFlood()),
            ("pip", "Fox is clean! And now the clothes.", Page(Place.Bathroom, Mood.Evening,
                GlowAt(-370, 60, 1500),
                Friend("fox", -370, Pose.Hold, 1.75f, -600, "towel").Wears(Clothes.Bathing | Clothes.Barefoot).Feels(Feeling.Proud),
                Pic("✨", -700, 300, 200).Wobbles(12, .3f), Pic("✨", -60, 330, 150).Wobbles(12, .9f),
                Friend("pip", 560, Pose.Head, 1.1f, -120).Feels(Feeling.Surprised),
                HeapOfClothes(480))),
        ];
        // Lines and films are both made from pages in the same order, so line i belongs to film i.
        // A page is added or moved in the table alone, and the two lists stay in step.
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        part.itemsList = [.. pages.Select((p, i) =>
        {
            var film = new Node("film") { With = { p.Page } }.Fill();
            // Only the first film is there from the start. The others are wrapped in Later, but
            // keep their index in itemsList.
            return i == 0 ? film : Later(film);
        })];
        // The scene is built from the very nodes the part holds, so what is done to a film through
        // itemsList shows on the stage.
        return Scene(part, part.itemsList);
    }

    /// <summary>
    /// The sprite's name picks its look without power: torch, screens, radio and washing machine
    /// have a picture for that, and anything else keeps its own. TurnedOff then tints the result in
    /// every case. On the radio page the name is 📻, so BlackScreen makes the picture, which is
    /// shown at size 860 and put at -140, -380. A new thing needs a case only if the tint isn't
    /// enough.
    /// </summary>
    static Node Dim(Sprite thing, float x, float y, float size) => TurnedOff(thing.Name switch
    {
        "🔦" => TorchAtRest,
        TV or "💻" or Radio => BlackScreen(thing.Name),
        "washing-machine" => EmptyMachine,
        _ => thing,
    }, size).At(x, y);

    // He sits in it, and she gets her share.
    static Node InThePuddle() => Page(Place.Garden, Mood.Rain,
    [
        Oval(-260, -400, 1240, 250, "#9A6A45", "#6B432A"),
        Muddy(Friend("fox", -280, Pose.SitOnTheGround, 1.5f, -450)).Feels(Feeling.Laughs),
        Oval(-280, -470, 900, 120, "#8A5C3A", "#6B432A"),
        Muddy(Friend("pip", 560, Pose.Shrug, 1.6f, -620)).Feels(Feeling.Surprised).Looks(-8, 3),
        .. SideBySide(6, 190).Select((x, i) => MudAt(-280, -330, 90).Moves(x - 200, i % 3 * 110 + 40, .1f, .5f).Moves(x * 1.3f - 200, -420, .7f, .5f)),
    ]);

    // Now one sees where he has been.
    static Node InTheLight() => Page(Place.LivingRoom, Mood.Night,
    [
        GlowAt(60, 270, 1500),
        // Over the floor, and straight up the wall.
        .. Enumerable.Range(0, 7).Select(i => Pawprint(760 + i % 2 * 90, -430 + i * 140, 1.3f, 0)),
        Furniture("hanging lamp", 60, 280, 2),
        Muddy(Friend("fox", -300, Pose.Explain, 1.6f, -560)).Feels(Feeling.Happy),
        Muddy(Friend("pip", 420, Pose.Head, 1.1f, -420)).Feels(Feeling.Surprised).Looks(2, -8),
    ]);

    // He sees himself in it, and is surprised.
    static Node InTheDarkScreen() => Page(Place.LivingRoom, Mood.Night,
        Box(0, -10, 1560, 980, 90, "#5A5F7E", "#33374F"),
        Group("screen", 0, 20, 1380, 820, new Shape { Color = "#1E2740", Bottom = "#2E3D60", Radius = 70, Touchable = false }, new Mask { Radius = 70 },
            Muddy(Friend("fox", -60, Pose.Head, 1.7f, -760)).Feels(Feeling.Surprised),
            Box(0, 0, 1400, 840, 0, "#1E274099"),
            Stroke("M -560 -330 L -300 -330 M -560 -250 L -420 -250", 26, "#FFFFFF50")),
        Pawprint(640, -440, 1.3f, 20));

    // The room is full, and everything swims.
    static Node InTheFlood() => Page(Place.Bathroom,
        Friend("pip", 470, Pose.Cheer, 1.1f, -130).Feels(Feeling.Worried),
        Pic("🧺", 470, -90, 560).Floating(),
        Bathing(-380, Pose.Shout, 1.5f, -480).Feels(Feeling.Surprised),
        Pic("🚿", 150, 360, 420),
        Friend("🦆", 30, Pose.Stand, .8f, -170),
        Cut("M -1000 120 Q -860 60 -720 120 T -440 120 T -160 120 T 120 120 T 400 120 T 680 120 T 960 120 V 700 H -1000 Z", 0, "#7CCBF7D0", "#2E86D6E6"),
        Pic("🐠", -700, -250, 190).Moves(-300, -300, 0, 3),
        Pic("🧦", 200, -260, 170)).Calm();

    /// <summary>
    /// All places are counted from x, so the heap moves as one: V1 passes 480, which puts the
    /// trousers at 250 and the dress at 710. The shadow comes first and the T-shirt and socks last,
    /// because later nodes cover earlier ones.
    /// </summary>
    static Node HeapOfClothes(float x) => AsOne(
        Oval(x, -380, 900, 130, "#6B432A40"),
        Pic(Dirty("👖"), x - 230, -250, 440).Turned(-70).Floating(), Pic(Dirty("👗"), x + 230, -240, 460).Turned(64).Floating(),
        Pic(Dirty("👕"), x - 70, -110, 440).Turned(-14), Pic(Dirty("🧦"), x + 170, -50, 320).Turned(30));
}
