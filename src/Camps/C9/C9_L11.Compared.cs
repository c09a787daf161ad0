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

    public Node V9()
    {
        string[] one =
        [
            "more exciting than the sofa",
            "colder than the soup",
            "more colourful than the snow",
            "more beautiful than the bin",
            "more dangerous than the duck",
        ];
        string[] many =
        [
            "more beautiful than the potatoes",
            "more colourful than the crows",
            "slower than the horses",
            "more dangerous than the lambs",
            "more exciting than the spoons",
        ];
        (string Question, string[] Who, int Right, int How, Node Page)[] asked =
        [
            ("Which place is more colourful?",
                ["The fog", "The rainforest", "The moon"],
                1, 2,
                Page(Place.Jungle, SideBySide(4, 400).Select((x, i) => Pic("🦜", x, i % 2 * 240, 360)))),
            ("Which animal is more dangerous?",
                ["The rabbit", "The snail", "The crocodile"],
                2, 4,
                Page(Place.River, Pic("🐊", 200, -20, 860), Friend("fox", -640, Pose.Run, 1.1f).Feels(Feeling.Scared))),
            ("What is more exciting?", ["The roller coaster", "The bus stop", "The pillow"], 0, 0, Page(Place.Park, Pic(Exciting, 0, 30, 980))),
            ("What is more beautiful?", ["The old sock", "The rose", "The fish bone"], 1, 3, Page(Place.Garden, Pic("🌹", 0, 20, 900))),
            ("And what is colder?", ["The tea", "The oven", "The iceberg"], 2, 1, Page(Place.Sea, Pic(Iceberg, 0, 0, 980))),
            ("Look at these teeth! Which are more dangerous?",
                ["The chicks", "The sharks", "The moths"],
                1, 3,
                Page(Place.UnderSea, Pic("🦈", -420, 160, 680), Pic("🦈", 400, -120, 760))),
            ("Red, green and blue! Which are more colourful?",
                ["The parrots", "The mice", "The polar bears"],
                0, 1,
                Page(Place.Island, SideBySide(3, 560).Select(x => Pic("🦜", x, 0, 620)))),
            ("Bang! Ooh! What's more exciting?",
                ["The forks", "The socks", "The fireworks"],
                2, 4,
                Page(Place.Night, Pic("🎆", -420, 130, 760), Pic("🎇", 430, 160, 720))),
            ("Mum's birthday! Which are more beautiful?",
                ["The onions", "The roses", "The boots"],
                1, 0,
                Page(Place.LivingRoom,
                    Friend("mum", 360, Pose.Cheer, 1.25f),
                    Pic("🌹", -460, 60, 460),
                    Pic("🌹", -230, 0, 460),
                    Pic("🌹", -640, -40, 460))),
            ("The race is over, and some are still coming! Which are slower?",
                ["The cheetahs", "The racing cars", "The snails"],
                2, 2,
                Page(Place.Street,
                    Pic("🏁", 760, 120, 330),
                    Friend("snail", -560, size: 1.5f).FacingRight().Moves(-440, Ground, 0, 5),
                    Friend("snail", 0, size: 1.5f).FacingRight().Moves(130, Ground, 0, 5))),
        ];
        var part = new C9_L11_V9
        {
            m_btn = Sentences.WordModel(43, 70, -16),
            s_parent = Group("sentence", 30, -2, 1920, 1300),
            data =
            [
                .. asked.Select((a, i) => new C9_L11_V9_Data
                {
                    s_obj = Sentences.Framed(a.Page, -125, 130, 690),
                    question = a.Question,
                    sound = Spoken(a.Question),
                    text = a.Who,
                    text1 = ["is", "are"],
                    text2 = i < 5 ? one : many,
                    answer = [a.Right, i < 5 ? 0 : 1, a.How],
                    audio = Spoken($"{a.Who[a.Right]} {(i < 5 ? "is" : "are")} {(i < 5 ? one : many)[a.How]}."),
                }),
            ],
        };
        return WithCounter(
            On(Place.Garden, Scene(part, Host(), part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)]))),
            part, Grows.Snowman);
    }

    static Node Burst(float x, float y, Color colour, float at) => AsOne(Enumerable.Range(0, 24).Select(i =>
        Oval(x, y, 30, 30, colour).Moves(x + (i % 2 == 0 ? 170 : 100) * MathF.Cos(i * .262f), y + (i % 2 == 0 ? 170 : 100) * MathF.Sin(i * .262f), at, .5f)));

    // The right half of the stage is another place.
    static Node Half(Place place, float x, params IEnumerable<IPiece?> there) => AsOne(Group("half", x + 120, 0, 960, 1400, new Mask(), Landscape(new(place), 1.25f, 0, 20)), AsOne(there));
}
