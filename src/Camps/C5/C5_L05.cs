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

        static Node[] Tree() => [Views.Ground(Views.Grass, -150), Pic("🌳", 60, -70, 400)];
    }

    public Node V4() => TellAndAsk(Words,
    [
        Page(Place.River,
            Friend("fox", 60, Pose.Stand, .8f).Feels(Feeling.Sad),
            Pic("💧", -110, 130, 100).Moves(-130, 40, .2f, 1.4f),
            Pic("💧", 210, 130, 110).Moves(235, -10, .3f, 1.4f),
            Pic("💧", 300, 90, 90).Moves(320, -190, .3f, 1.4f),
            Pic("🐟", 20, -280, 90).Moves(-60, -90, .3f, .4f).Moves(-150, -230, .7f, .4f)),
        // Whoever is dry has a visitor.
        Page(Place.Meadow,
            Friend("🐘", -370, Pose.Stand, 1.1f).FacingRight(),
            Friend("fox", 110, Pose.SitOnTheGround, .85f).Feels(Feeling.Content),
            Pic("☀️", 350, 60, 200).Wobbles(8, .3f)),
        Page(Place.Park,
            Big("🪨", -200, -190, 250),
            Friend("panda", 130, Pose.Kick, .78f).AtIt().Feels(Feeling.Cries, 1),
            Pic("💥", -90, -200, 130).Comes(.8f)),
        Page(Place.Forest,
            Friend("mouse", 60, Pose.Laugh, 1.15f).Feels(Feeling.Laughs),
            Pic("🪶", 290, 60, 230).Moves(230, 30, .2f, .4f).Moves(280, 70, .6f, .4f).Moves(220, 20, 1, .4f)),
        Page(Place.Meadow,
            Pic("🌳", 330, -40, 470),
            Pic("red bird", 330, 215, 150).Floating(),
            Pic("🏠", 60, -130, 330),
            Friend("mouse", -230, Pose.PointUp, .75f).Looks(6, -6)),
        Page(Place.Farm,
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

    public Node V7()
    {
        Sprite[] pictures = [PictureOf("wet"), PictureOf("soft"), PictureOf("high"), "🐘", PictureOf("hard"), PictureOf("dry"), "🐁", PictureOf("low")];
        var part = new C5_L05_V7 { wrongSign_1 = WrongSign(150), wrongSign_2 = WrongSign(150) };
        part.itemsList = [.. pictures.Select((picture, i) => Group($"card {i}", -645 + i % 4 * 430, i < 4 ? 210 : -166, 412, 366,
            new Shape { Color = Color.Clear },
            Later("front",
                Group("", 0, 0, 412, 366,
                    new Shape
                    {
                        Color = Color.Purple,
                        Bottom = Color.Purple.Darker(.15f),
                        Radius = 44,
                        Shadow = 10,
                        Border = 12,
                        BorderColor = Color.White,
                    },
                    new PopUp(),
                    Pic("⭐", 0, 0, 170))),
            Named("back", Panel("", 0, 0, 412, 366, Color.White, new PopUp(), Pic(picture, 0, 0, picture.Name switch { "🐘" => 350, "🐁" => 170, _ => 320 })))).Calls(part.ClickItem, i))];
        (string Line, int One, int Other, string Reply)[] pairs =
        [
            ("Find wet and dry.", 0, 5, "Yes! Here Fox is wet, and here he is dry."),
            ("Find hard and soft.", 4, 1, "Yes! The stone is hard, and the feather is soft."),
            ("Find high and low.", 2, 7, "Yes! One bird is high, and one is low."),
            ("Find big and small.", 3, 6, "Yes! The elephant is big, and the mouse is small."),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Turn two other cards.").Reply(p.Reply))];
        return On(Place.LivingRoom, Scene(part,
        [
            Flat("edge", 0, 0, 1850, 850, "#A9704A", 70),
            Flat("table", 0, 12, 1830, 826, "#D9A06B", 64),
            // What the cards have hidden: Fox is wet again.
            Group("picture", 0, 25, 1750, 740, new Mask { Radius = 50 }, Page(Place.Meadow,
                Friend("🐘", 430, Pose.Cheer, 1.3f, -330),
                Friend("fox", -480, Pose.Dance, 1.1f, -330).Feels(Feeling.Laughs),
                Pic("jet of water", -90, 130, 620).Floating())),
            .. part.itemsList,
            part.wrongSign_1,
            part.wrongSign_2,
        ]));
    }
}
