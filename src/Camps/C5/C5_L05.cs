using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox falls into the pond, and is dry again for a minute.</summary>
public sealed partial class C5_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wet and dry", "🌧️");

    public override Place[] Places =>
    [
        Place.River,
        Place.Meadow,
        Place.Mountains,
        Place.Garden,
        Place.Desert,
        Place.Hills,
        Place.LivingRoom,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "panda", "pip", "rabbit"];

    public override Word[] Words =>
    [
        new("wet", Wet, "Fox has a fish in his shoe. He's wet!", "There is water in his shoes. Is Fox wet or dry?"),
        new("dry", Dry, "No more drops! Fox is dry again.", "The sun is hot. Is Fox wet or dry now?"),
        new("hard", "🪨", "Don't kick the stone. It's hard!", "Ouch, my foot! What does the stone feel like?"),
        new("soft", "🪶", "Close your eyes. The feather is soft.", "It tickles my ear. What does the feather feel like?"),
        new("high", High, "The red bird can see our roof. It's high up.", "It can see our roof. Where is the red bird?"),
        new("low", Low, "The blue bird can see our shoes. It's low down.", "It can see our shoes. Where is the blue bird?"),
    ];

    public override Phrase[] Phrases => ["The stone is hard.", ("Is the feather hard, too?", "soft")];

    public override Phrase[] Tale => ["Fox falls into the pond.", "He sits in the sun until he is dry, and then Elephant comes and says hello."];

    const string Wet = "fox in the rain", Dry = "fox in the sun", High = "red bird on a tree", Low = "blue bird in the grass";

    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Wet, "#8FA3BC", "#C9D6E6", () =>
        [
            Views.Ground("#6FA8C9"),
            Friend("fox", 0, Pose.Stand, .66f, -280).Feels(Feeling.Sad),
            Pic("🌧️", 0, 195, 250),
            Pic("💧", -150, -20, 90),
            Pic("💧", 150, -60, 90),
            Pic("💧", 190, 60, 70),
        ]);
        Views.Paint(Dry, "#5DB8F5", "#FFF0C4", () =>
        [
            Views.Ground("#FFD98A"),
            Pic("☀️", 0, 160, 260),
            Friend("fox", -10, Pose.Lie, .74f, -230),
        ]);
        Views.Paint(High, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("red bird", 60, 190, 190)]);
        Views.Paint(Low, "#7CC8F8", "#E4F5FF", () => [.. Tree(), Pic("🐦", -170, -150, 190)]);

        // Seen from above, in two colours by turns.
        foreach (var (i, colour) in new Color[] { "#F2647A", "#FFB52E", "#3DB8A0", "#7B7FE8" }.Index())
            Sprite.Paint($"parasol {i}", () => [.. Enumerable.Range(0, 8).Select(wedge => Scenic.Cut("M 0 0 L -108 -262 Q 0 -312 108 -262 Z", 4, wedge % 2 == 0 ? colour : Color.White, wedge % 2 == 0 ? colour.Darker(.12f) : "#E9E4F2").Turned(wedge * 45)),
                Scenic.Oval(0, 0, 60, 60, "#FFE9A8", "#E0A83C")]);

        static Node[] Tree() => [Views.Ground(Views.Grass, -150), Pic("🌳", 60, -70, 400)];
    }

    public Node V4() => TellAndAsk(Words,
    [
        Page(new Backdrop(Place.River, Mood.Rain),
            Friend("fox", 60, Pose.Stand, .8f).Feels(Feeling.Sad),
            Pic("💧", -110, 130, 100).Moves(-130, 40, .2f, 1.4f),
            Pic("💧", 210, 130, 110).Moves(235, -10, .3f, 1.4f),
            Pic("💧", 300, 90, 90).Moves(320, -190, .3f, 1.4f),
            Pic("🐟", 20, -235, 150).Floating().Turned(70).Wobbles(14, .3f).Wobbles(14, .9f)),
        // Whoever is dry has a visitor.
        Page(Place.Meadow,
            Friend("🐘", -370, Pose.Stand, 1.1f).FacingRight(),
            Friend("fox", 110, Pose.SitOnTheGround, .85f).Feels(Feeling.Content),
            Pic("☀️", 350, 60, 200).Wobbles(8, .3f)),
        Page(Place.Park,
            Big("🪨", -200, -190, 250),
            Friend("panda", 130, Pose.Kick, .78f).AtIt().Feels(Feeling.Cries, 1),
            Pic("💥", -90, -200, 130).Comes(.8f)),
        Page(new Backdrop(Place.Bedroom, Mood.Night),
            Friend("mouse", 60, Pose.Laugh, 1.15f).Feels(Feeling.Laughs),
            Pic("🪶", 290, 60, 230).Moves(230, 30, .2f, .4f).Moves(280, 70, .6f, .4f).Moves(220, 20, 1, .4f)),
        Page(Place.Meadow,
            Pic("🌳", 330, -40, 470),
            Pic("red bird", 330, 215, 150).Floating(),
            Pic("🏠", 60, -130, 330),
            Friend("mouse", -230, Pose.PointUp, .75f).Looks(6, -6)),
        Page(new Backdrop(Place.Farm, Mood.Evening),
            Friend("rabbit", 160, Pose.Stand, .78f).Looks(-6, 8),
            Big("🐦", -60, -245, 150))
    ],
    [
        // It doesn't last.
        View(Place.Street, 1.3f, Mood.Rain, Friend("fox", 0, Pose.Cheer, 1.25f, -400).Feels(Feeling.Laughs).Wobbles(6, .2f, .1f).Wobbles(6, .6f, .1f),
            Pic("💦", -290, 130, 270).Floating().Comes(.3f), Pic("💦", 300, 200, 270).Floating().Comes(.5f)),
        View(Place.Beach, 1.3f, Mood.Day, Friend("🐘", -610, Pose.Stand, 1.55f, -400).FacingRight(),
            Friend("fox", 0, Pose.Cheer, 1.2f, -400).Round(1).Feels(Feeling.Surprised), Pic("☀️", -290, 330, 300).Floating().Wobbles(10, .4f), Pic("towel", 300, -190, 330)),
        View(Place.LivingRoom, 1.3f, Mood.Day, Pic("🪨", 200, -170, 460), Pic("🩹", 200, -120, 200).Floating(), Friend("panda", -210, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Cries).Does(Pose.Shrug, 1)),
        View(Place.Bedroom, 1.3f, Mood.Evening, Friend("mouse", -60, Pose.Laugh, 1.5f, -400), Pic("🪶", 330, 160, 330).Floating().Moves(230, 60, .3f, .4f).Moves(330, 160, .8f, .4f).Moves(230, 60, 1.3f, .4f)),
        View(Place.Street, 1.3f, Mood.Evening, Pic("🏠", 0, -110, 620), Pic("red bird", 0, 270, 260).Floating().Bobs(0, 60, .3f), Friend("mouse", -330, Pose.PointUp, 1, -400).Looks(6, -6)),
        View(Place.Garden, 1.3f, Mood.Evening, Friend("rabbit", 130, Pose.Jump, 1.1f, -400).Feels(Feeling.Surprised).Looks(-6, 8), Big("🐦", -190, -270, 300).Moves(-60, -270, .3f, .6f)),
    ]);

    // Eight parasols lie on the beach, and what is under them comes in pairs.
    public Node V7()
    {
        static Node Fox(Feeling feels, Sprite sky) => AsOne(Friend("fox", -40, Pose.Stand, .56f, -170).Feels(feels), Pic(sky, 120, 100, 170).Floating());
        static Node Tree(Sprite bird, float x, float y) => AsOne(Pic("🌳", 30, -20, 330), Pic(bird, x, y, 130).Floating());
        Node[] under =
        [
            AsOne(Fox(Feeling.Sad, "🌧️"), AsOne(Drops(-40, -170, .6f))), Pic("🪶", 0, 0, 330), Tree("red bird", 30, 150), Pic("🐘", 0, 0, 370), Pic("🪨", 0, -20, 330), Fox(Feeling.Happy, "🌞"), Pic("🐁", 0, -90, 170), Tree("🐦", -130, -110),
        ];
        var part = new C5_L05_V7 { wrongSign_1 = WrongSign(150), wrongSign_2 = WrongSign(150) };
        part.itemsList = [.. under.Select((thing, i) => Group($"card {i}", -675 + i % 4 * 450, i < 4 ? 205 : -180, 412, 366,
            new Shape { Color = Color.Clear },
            Later("front", Group("", 0, 0, 412, 366, new PopUp(), Pic($"parasol {i % 4}", 0, 0, 410).Turned(i * 17).Floating())),
            Named("back", Group("", 0, 0, 412, 366, new PopUp(), thing))).Calls(part.ClickItem, i))];
        // Where a parasol has gone, somebody lies in the sun.
        Node[] left = [.. part.itemsList.Zip(["🦀", "🐧", "🐢", "🦭", "🐢", "🦀", "🐧", "🦆"], (card, who) => Friend(who, card.Position.X, Pose.Sleep, .5f, card.Position.Y - 130))];
        foreach (var (card, who) in part.itemsList.Zip(left)) card.Add(new Instead { of = who });
        (string Line, int One, int Other, string Reply, Node Plays)[] pairs =
        [
            ("Find wet and dry.", 0, 5, "Yes! Here Fox is wet, and here he is dry.", AsOne(
                Half(-480, new(Place.Street, Mood.Rain), WetFox(0, 1.45f, Foot)),
                Half(480, new(Place.Meadow), Pic("🌞", 270, 330, 260).Floating(), Friend("fox", 0, Pose.Cheer, 1.45f, Foot).Feels(Feeling.Happy)))),
            ("Find hard and soft.", 4, 1, "Yes! The stone is hard, and the feather is soft.", At(Place.Garden, Mood.Evening, 1.5f, 0, 60,
                Pic("🪨", -430, 700, 560).Moves(-430, -170, .2f, .4f), Pic("💥", -430, -330, 330).Comes(.6f).Leaves(1.2f),
                Friend("mouse", 430, Pose.Laugh, 1.5f, Foot), Pic("🪶", 330, 600, 420).Floating().Moves(560, 330, .2f, .7f).Moves(330, 230, .9f, .7f))),
            ("Find high and low.", 2, 7, "Yes! One bird is high, and one is low.", At(Place.Hills, Mood.Day, 1.4f, 0, -60,
                Near("oak", 200, -150, 1250), Pic("red bird", 200, 330, 340).Floating().Bobs(0, 40, .3f), Friend("🐦", -500, Pose.Cheer, 1.4f, Foot))),
            ("Find big and small.", 3, 6, "Yes! The elephant is big, and the mouse is small.", At(Place.Beach, Mood.Evening, 1.4f, 0, 60,
                Friend("🐘", 400, Pose.Cheer, 1.9f, Foot), Pic("jet of water", -190, 130, 700).Floating().Appears(.9f), Pic("☂️", -600, -140, 430).Floating(), Friend("🐁", -640, Pose.Sit, .6f, Foot))),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Lift two other parasols.").Reply(p.Reply))];
        return On(Place.Beach, Scene(part,
        [
            Landscape(new(Place.Beach), 3, 0, 1060),
            .. left,
            .. part.itemsList,
            .. pairs.Select(p => Later(AsOne(p.Plays.Appears(.5f)))).SelectMany((plays, i) => new[] { Plays(i, plays), plays }),
            part.wrongSign_1,
            part.wrongSign_2,
        ]));

        Node Plays(int question, Node plays) => AsOne(new PairPlays { question = question, pair = [part.itemsList[pairs[question].One], part.itemsList[pairs[question].Other]], all = part.itemsList, plays = plays });
        static Node Half(float x, Backdrop place, params IEnumerable<IPiece?> there) => Group("half", x, 0, 950, 1080, [new Mask(), Landscape(place, 1.3f, 0, 60), .. there]);
    }
}
