using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Two things are seen side by side, and one of them is more than the other.
public sealed partial class C9_L11
{
    public Node V4()
    {
        Node brother = Friend("jun", 620, Pose.Shrug, 1.15f, -430), walker = Friend("fox", 640, Pose.Stand, 1.1f, -430), cook = Friend("fox", 700, Pose.Think, 1.05f, -430), skater = Friend("fox", 720, Pose.Wave, .95f, -330);
        return AskOnPages(Place.Sea, "👩🏻‍⚕️",
            new("Which is more dangerous, a duck or this grey fish?", "shark", View(new(Place.Sea), 1.2f, 0, 20,
                Spot("duck", -430, -130, 420, 420, Pic("🦆", -430, -130, 430).Floating()),
                Spot("shark", 360, -60, 760, 560, AsOne(Pic("🦈", 360, -70, 760).Floating(), Near("swell", 360, -300, 900)),
                    Pic("🦈", 360, -70, 760).Floating().Moves(360, 60, .1f, .4f).Wobbles(5, .5f), Near("swell", 360, -300, 900), Pic("💦", -60, 230, 360).Floating().Comes(.3f))), "Three hundred teeth! Out of the water, please."),
            new("It's white, and it cracks when you step on it.", "thin ice", View(new(Place.Snow), 1.3f, 0, 60,
                skater,
                Spot("snowman", -430, -120, 400, 560, Pic("⛄", -430, -120, 560)),
                Spot("thin ice", 260, -270, 640, 260, Ice(260),
                    new Instead { of = skater },
                    Ice(260), Oval(260, -290, 420, 130, "#2F6FA8"), Friend("fox", 260, Pose.Cheer, 1.1f, -330).InAHole().Feels(Feeling.Scared), Pic("💦", 560, 60, 300).Floating().Comes(.1f))), "Crack! Stay on the path, Fox."),
            new("It's more dangerous than a fridge.", "hot stove", View(new(Place.Kitchen), 1.2f, 0, 60,
                cook,
                Spot("fridge", -430, -60, 360, 640, Pic("scenery/fridge", -430, -70, 680)),
                Spot("hot stove", 190, -70, 560, 640, Pic(Stove, 190, -70, 660),
                    new Instead { of = cook },
                    Pic(Stove, 190, -70, 660).Wobbles(3, .1f), Friend("fox", 700, Pose.Jump, 1.05f, -430).Feels(Feeling.Scared), Pic("💨", 620, 330, 230).Floating().Comes(.4f))).Bare(), "Ouch! Keep your fingers away."),
            new("You can throw it at your brother all evening.", "pillow", View(new(Place.Bedroom, Mood.Evening), 1.5f, 0, 60,
                brother,
                Spot("brick", -440, -240, 340, 260, Pic("🧱", -440, -250, 340)),
                Spot("pillow", 60, -200, 460, 360, Pic("pillow", 60, -200, 460),
                    new Instead { of = brother },
                    Friend("jun", 620, Pose.Fall, 1.15f, -430).Feels(Feeling.Laughs), Pic("pillow", 60, -200, 460).Floating().Moves(330, 230, .1f, .4f),
                    Pic("🪶", 560, 400, 170).Floating().Comes(.5f).Moves(460, 60, .6f, 2), Pic("🪶", 760, 430, 150).Floating().Comes(.6f).Moves(830, 130, .7f, 2))), "Pillow fight! Good luck."),
            new("She bites, but she has no teeth.", "duck", View(new(Place.Park), 1.3f, 0, 60,
                walker,
                Spot("dog", -430, -150, 460, 480, Pic("🐕", -430, -150, 520)),
                Spot("duck", 130, -190, 380, 400, Pic("🦆", 130, -190, 400),
                    new Instead { of = walker },
                    Friend("fox", 640, Pose.Jump, 1.1f, -430).Feels(Feeling.Laughs), Pic("duck jumps", 130, -190, 400).Moves(390, -230, .1f, .3f).Wobbles(9, .5f))), "It only tickles!"));

        static Node Ice(float x) => AsOne(Oval(x, -280, 680, 230, "#DDF4FF", "#B9E2F7"),
            Stroke("M -200 0 L -60 40 L 30 -30 L 190 20", 12, "#5DA5D8").At(x, -280), Stroke("M -40 80 L 20 0 L -30 -80", 10, "#5DA5D8").At(x + 40, -280));
    }

    public Node V9() => Closing(new C9_L11_V9().OnPages(Place.Garden,
        ("The rainforest is more [colourful] than the desert.", "boring",
            AboveWords(new(Place.Jungle), Half(Place.Desert, 480, Pic("🌵", 480, -60, 420)), Pic("🦜", -180, -60, 380).Floating()),
            AboveWords(new(Place.Jungle), Half(Place.Desert, 480, Pic("🌵", 480, -60, 420)), AsOne(new[] { "🦜", "🦋", "🌺", "🦜", "🌺" }.Select((it, i) => Pic(it, -400 + i % 3 * 230, 260 - i / 3 * 290, 290).Floating().Comes(i * .12f).Wobbles(12, .8f))))),
        ("A crocodile is more [dangerous] than a duck.", "colourful, boring",
            AboveWords(new(Place.River), Pic("🐊", 60, -140, 660), Pic("🦆", 660, -200, 300)),
            AboveWords(new(Place.River), Pic("🐊", 60, -140, 660).Moves(300, -140, .1f, .6f), Pic("🦆", 660, -200, 300).Floating().Moves(330, 190, .1f, .4f).Wobbles(9, .7f))),
        ("This ride is more [exciting] than the bus.", "boring, careful",
            AboveWords(new(Place.Park), Pic("🎢", -60, -30, 700), Pic("🚏", 600, -150, 400), Friend("panda", 780, Pose.Stand, .7f).Feels(Feeling.Bored)),
            AboveWords(new(Place.Park), Pic("🎢", -60, -30, 700), Pic("🚏", 600, -150, 400), Friend("panda", -60, Pose.Cheer, .7f, 160).Floating().Feels(Feeling.Laughs).Moves(-230, -60, .1f, .8f))),
        ("The rose is more [beautiful] than the old boot.", "dangerous, boring",
            AboveWords(new(Place.Garden), Pic("🌹", -160, -70, 560), Pic("old-boot", 500, -160, 440)),
            AboveWords(new(Place.Garden), Pic("🌹", -160, -70, 560), Pic("old-boot", 500, -160, 440), Pic("🌷", 430, 130, 330).Floating().Comes(.1f), Pic("🦋", 700, 230, 260).Floating().Comes(.4f))),
        ("The iceberg is [colder] than the soup.", "hotter, louder",
            AboveWords(new(Place.Snow), Pic("ice-mountain", -130, -30, 700), Pic("soup", 560, -200, 400)),
            AboveWords(new(Place.Snow), Pic("ice-mountain", -130, -30, 700), Pic("soup", 560, -200, 400), Friend(Penguin, 560, Pose.Cheer, .7f, -130).Comes(.1f))),
        ("Grandpa's coat is more [colourful] than Dad's.", "dangerous, boring",
            AboveWords(new(Place.Street), Friend("grandpa", -130, Pose.Stand, .9f).Dressed(front: Coat), Friend("dad", 520, Pose.Stand, .82f).Dressed("#8A93A5")),
            AboveWords(new(Place.Street), Friend("grandpa", -130, Pose.Dance, .9f).Dressed(front: Coat), Friend("dad", 520, Pose.Clap, .82f).Dressed("#8A93A5"), Pic("🦜", -130, 900, 300).Floating().Moves(170, 230, .1f, .6f))),
        ("Thin ice is more [dangerous] than snow.", "colourful, boring",
            AboveWords(new(Place.Snow), Oval(-130, -310, 620, 150, "#BFE8FA", "#8CCBEA"), Friend("fox", -130, Pose.Dance, .9f), Friend("bear", 560, Pose.Wave, .9f)),
            AboveWords(new(Place.Snow), Oval(-130, -310, 620, 150, "#2F6FA8"), Friend("fox", -130, Pose.Cheer, .9f, -330).InAHole().Feels(Feeling.Scared), Pic("💦", 160, 60, 260).Floating().Comes(.1f), Friend("bear", 560, Pose.Head, .9f).Feels(Feeling.Surprised))),
        ("The fireworks are more [exciting] than the forks.", "boring, careful",
            AboveWords(new(Place.Street, Mood.Night), Friend("pip", -130, Pose.PointUp, .95f), Burst(-430, 300, "#FF6B8B", 0), Burst(230, 330, "#6FE0FF", .5f), Pic("🍽️", 560, -240, 360)),
            AboveWords(new(Place.Street, Mood.Night), Friend("pip", -130, Pose.Cheer, .95f), Pic("🍽️", 560, -240, 360), Burst(-430, 300, "#FF6B8B", .1f), Burst(-100, 360, "#FFD54A", .3f), Burst(230, 330, "#6FE0FF", .5f), Burst(560, 250, "#9CE07B", .7f))),
        ("This wall is more [boring] than ice.", "exciting, colourful",
            AboveWords(new(Place.Garden), Friend(Camel, -330, size: 1.1f).FacingRight(), AsOne(Wall(8)).At(130, 0), Friend(Penguin, 560, size: .95f)),
            AboveWords(new(Place.Garden), Friend(Camel, -330, size: 1.1f).FacingRight(), AsOne(Wall(8).Select((brick, i) => brick.Moves(-200 + i * 28, -350 + i % 3 * 22, .1f, .5f).Turns(40 + i * 20, .1f, .5f))).At(130, 0), Friend(Penguin, 560, Pose.Cheer, .95f))),
        ("The snail is [slower] than the racing car.", "faster, louder",
            AboveWords(new(Place.Street), Pic("🐌", -130, -200, 380), Pic("🏎️", 500, -200, 520)),
            AboveWords(new(Place.Street), Pic("🐌", -130, -200, 380).Moves(-160, -200, .1f, 2.5f), Pic("🏎️", 500, -200, 520).Moves(-1500, -200, .1f, .6f), Pic("💨", 330, -200, 360).Floating().Comes(.3f)))), Grows.Snowman);

    static Node Burst(float x, float y, Color colour, float at) => AsOne(Enumerable.Range(0, 24).Select(i =>
        Oval(x, y, 30, 30, colour).Moves(x + (i % 2 == 0 ? 170 : 100) * MathF.Cos(i * .262f), y + (i % 2 == 0 ? 170 : 100) * MathF.Sin(i * .262f), at, .5f)));

    // The right half of the stage is another place.
    static Node Half(Place place, float x, params IEnumerable<IPiece?> there) => AsOne(Group("half", x + 120, 0, 960, 1400, new Mask(), Landscape(new(place), 1.25f, 0, 20)), AsOne(there));
}
