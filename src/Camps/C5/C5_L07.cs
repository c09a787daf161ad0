using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip makes a birthday calendar, and Panda is in every month.</summary>
public sealed class C5_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("January to June", "🧧");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Party,
        Place.Kitchen,
        Place.Classroom,
        Place.Paper,
        Place.River,
        Place.Hills,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "mei", "panda", "rabbit"];

    public override Word[] Words =>
    [
        Month("January", "January is cold, and it snows.", "Which month is white and cold?"),
        Month("February", "In February we get red envelopes.", "There's a red envelope under my pillow. Which month is it?"),
        Month("March", "In March the first plants come up.", "Something green peeps out of the ground. Which month is it?"),
        Month("April", "In April we need an umbrella.", "My umbrella is wet again. Which month is it?"),
        Month("May", "In May there are tulips in the garden.", "Every bee has its own tulip. Which month is it?"),
        Month("June", "In June we row the dragon boats.", "The drums say: Row, row, row! Which month is it?"),
        new("month", "📅"),
    ];

    public override Phrase[] Phrases => ["My birthday is in May.", ("When is your birthday?", "🎂")];

    public override Phrase[] Tale => ["Pip makes a birthday calendar.", "Panda says his birthday is in every month, because he likes cake."];

    const string BearsMay = "May with Bear's name";

    [ModuleInitializer]
    internal static void Paint()
    {
        Months.Paint("January", "#7FA6DA", "#DCEBFB", () =>
        [
            Oval(0, -250, 700, 260, Color.White, "#DDE9F8"),
            Pic("❄️", 0, 30, 270),
            Pic("❄️", -190, 110, 80),
            Pic("❄️", 195, 80, 90),
        ]);
        Months.Paint("February", "#FFD98A", "#FFB35C", () =>
        [
            Pic("🏮", -180, 70, 150),
            Pic("🏮", 180, 70, 150),
            Pic("🧧", 0, -10, 320),
        ]);
        Months.Paint("March", "#BFE6FF", "#F3FBFF", () =>
        [
            Oval(0, -230, 760, 300, "#A9744B", "#7A4E2E"),
            Pic("🌱", 0, 20, 300),
        ]);
        Months.Paint("April", "#8195B0", "#C3D0E0", () =>
        [
            Box(0, -180, 520, 90, 0, "#6F9FC4"),
            Pic("☔", 0, -5, 350),
        ]);
        Months.Paint("May", "#6CC3F7", "#E4F5FF", Tulips);
        Months.Paint("June", "#FFE6A3", "#FFF6DC", () =>
        [
            Box(0, -130, 520, 170, 0, "#4DB0EE", "#2C86D0"),
            Pic("dragon-boat", 0, 0, 440),
        ]);
        Sprite.Paint(BearsMay, () =>
        [
            Pic(Months.Picture("May"), 0, 0, 600),
            Box(0, 40, 380, 140, 40, Color.White).Turned(6),
            Text("BEAR", 130, 0, 40, 500, 150, Color.Red, weight: 800).Turned(6),
        ]);

        static IEnumerable<Node> Tulips() =>
        [
            Box(0, -170, 520, 110, 0, Views.Grass),
            Pic("🌷", -140, -30, 230),
            Pic("🌷", 140, -30, 230),
            Pic("🌷", 0, -10, 290),
        ];
    }

    static Word Month(string name, string sentence, string question) => new(name, Months.Picture(name), sentence, question);

    // Whoever has a birthday wears a crown. Panda comes with one, too.
    static Node Birthday(string month, int day, Node who, Backdrop place, params IEnumerable<Node> with) => Page(place,
    [
        Months.Leaf(month, 0, 150, 520, $"{day}"),
        who,
        Friend("panda", 1200, size: 1.05f, wears: "paper-crown").Feels(Feeling.Proud).Walks(520, 2.2f).Does(Pose.Cheer, 3.6f),
        .. with,
    ]);

    static Node Child(string who,
        Pose pose, float size = 1.1f, Sprite? holds = null) => Friend(who, -520, pose, size, holds: holds, wears: "paper-crown");

    public Node V1() => Story(
        ([("pip", "Look! This is my birthday calendar."), ("pip", "A year has twelve months. When is your birthday?")],
            Page(Place.LivingRoom,
                Friend("pip", -560, Pose.Point, 1.1f),
                Pic(Months.Picture("March"), 350, 110, 560).Turned(-8),
                Pic(Months.Picture("February"), 300, 110, 560).Turned(-4),
                Months.Leaf("January", 250, 110, 560),
                Big("🎂", 640, -210, 230).Comes(3))),
        ([("owl", "My birthday is in January."), ("panda", "My birthday is in January, too!")],
            Birthday("January", 7,
                Friend("owl", -520, Pose.Clap, 1.1f).Wears(Clothes.Scarf).OnFace(Pic("paper-crown", 0, 0, 0), -.5f, .7f),
                new(Place.Snow, Mood.Snow))),
        ([("mei", "My birthday is in February."), ("panda", "My birthday is in February, too!")],
            Birthday("February", 10, Child("mei", Pose.Hold, holds: "🧧"), new(Place.LivingRoom))),
        ([("rabbit", "My birthday is in March."), ("panda", "March! My birthday is in March.")],
            Birthday("March", 13, Child("rabbit", Pose.Plant), new(Place.Garden))),
        ([("snail", "My birthday is in April."), ("panda", "Oh yes! April is my month!")],
            Birthday("April", 16, Friend("snail", -520, size: 1.3f), new(Place.Meadow, Mood.Rain),
                Pic("paper-crown", -440, -30, 130),
                Pic("☂️", -470, 130, 330))),
        ([("mouse", "My birthday is in May."), ("pip", "And yours, Panda? In May, too?")],
            Birthday("May", 19, Child("mouse", Pose.Water), new(Place.Garden), Friend("pip", -880, Pose.Think, .8f))),
        ([("pip", "And in June? Panda, you have six birthdays!"), ("panda", "Of course. I like cake!")],
            Page(Place.Party,
                Months.Leaf("June", -20, 150, 460, "22"),
                Friend("pip", -560, Pose.Point, 1.1f).Feels(Feeling.Surprised),
                Friend("panda", 480,
                    Pose.Eat, 1.1f, holds: "🎂",
                    wears: "paper-crown").Feels(Feeling.Yummy).Gets("🍰", 3).Does(Pose.Eat, 3).Gets("🧁", 4.6f).Does(Pose.Eat, 4.6f),
                Big("🍰", 800, -250, 170).Leaves(3),
                Big("🧁", 200, -260, 150).Leaves(4.6f))));

    public Node V2() => Song("mei", "lantern",
        ("January, February, snow on the tree!",
            Page(new Backdrop(Place.Snow, Mood.Snow),
                Friend("mei", -430, Pose.Dance).Wears(Clothes.Scarf),
                Months.Leaf("January", 130, 90, 420),
                Months.Leaf("February", 600, 90, 420))),
        ("March and April, rain on me!",
            Page(new Backdrop(Place.Meadow, Mood.Rain),
                Friend("mei", -430, holds: "☂️"),
                Months.Leaf("March", 130, 90, 420),
                Months.Leaf("April", 600, 90, 420))),
        ("May and June, the sun is here!",
            Page(Place.River,
                Friend("mei", -430, Pose.Cheer),
                Months.Leaf("May", 130, 90, 420),
                Months.Leaf("June", 600, 90, 420))),
        ("Happy birthday, half a year!",
            Page(Place.Party,
                Friend("mei", -500, Pose.Clap),
                Figure("🎂", 0, -80, 420),
                Friend("panda", 500, Pose.Dance, wears: "paper-crown"))));

    public Node V3() => Dialogue(
        ("bear hungry left at -470", "When is your birthday, Rabbit?", "page of March at 330 330 size .7, 🎂 at 40 -45 size .65"),
        ("rabbit points at 500", "It's in March. And yours, Bear?", "🥕 at 40 70 size .36 turns 45"),
        ("bear tired", "I don't know. I'm always asleep on my birthday."),
        ("rabbit pointup", "Then it's in January!", "page of March becomes page of January, bear tired"),
        ("bear happy points at -330", "Can I have one in May? In May I'm awake.", "page of March becomes page of May"),
        ("rabbit holds ✏️ at 420", "Good idea! What do you want?", $"page of March becomes {BearsMay}, bear happy claps"),
        ("bear asleep sleep at -160", "A pillow, please.", "🎂 at 90 -300 size .5, 🥕 goes, rabbit surprised at 500"))
        .Behind(Pic("oven", -830, -160, 380), Table(40, Ground, 480, 190))
        .From(4, new(Place.Kitchen, Mood.Snow))
        .From(5, new(Place.Kitchen));

    public Node V4() => TellAndAsk(Words[..6], Telling.Hat);

    public Node V5() => Tracing(
        ("May", Words[4] with { Sentence = "Hello, tulips! It's May." }),
        ("June", Words[5] with { Sentence = "The sun is up early. It's June." }));

    public Node V6()
    {
        var said = Words[..6].Retold(
            "January is cold. Where are my gloves?",
            "February is the shortest month.",
            "In March the garden wakes up.",
            "April laughs and cries.",
            "In May Mouse sleeps in a tulip.",
            "Splash! In June the boats are fast.");
        Node[] come =
        [
            Friend("owl", -330, Pose.Stand, .62f).Wears(Clothes.Scarf).Trembles(),
            Pic("🧧", -130, -260, 150),
            Friend("rabbit", 100, Pose.Plant, .62f),
            Group("snail", 380, -240, 220, 280, Friend("snail", 0, size: .75f, y: -100), Pic("☂️", 20, 110, 190)),
            Group("tulip", 680, -210, 220, 280, Friend("mouse", 0, Pose.Stand, .7f, -20).Feels(Feeling.Asleep), Pic("🌷", 0, -10, 260)),
            Pic("dragon-boat", -120, -50, 290),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // When a leaf of Pip's calendar gets its name, its month begins.
    public Node V7() => Wanted.Words(Place.Hills, Months.Wall("#8FC7E8"),
        [
            Months.Begins("January", 0, "owl", Pose.Ski),
            Months.Begins("February", 1, "mei", Pose.Hold, "🧧"),
            Months.Begins("March", 2, "rabbit", Pose.Plant),
            Months.Begins("April", 3, "snail", Pose.Stand, null, Pic("☂️", -480, 70, 170)),
            Months.Begins("May", 4, "mouse", Pose.Water),
            Months.Begins("June", 5, "jun", Pose.Row),
        ],
        ("January", "The year is new, and it's snowing.", "Happy New Year!"),
        ("March", "Rabbit wants to plant something.", "Grow, little plant, grow!"),
        ("February", "Mei gets a red envelope.", "Thank you, Grandma! What is in it?"),
        ("June", "Boom, boom! The boats are ready.", "One, two! Row, everybody!"),
        ("April", "Snail is wet again.", "Drip, drop! Open your umbrella."),
        ("May", "The tulips are thirsty.", "Mouse waters the tulips."));

    // Half a year in one picture, from the snow down to the river.
    public Node V8()
    {
        static Node Tulips(float x, float y) => Group("tulips", x, y, 0, 0, Pic("🌷", -95, 0, 170), Pic("🌷", 95, 0, 170), Pic("🌷", 0, -15, 200));
        return Closing(new CardQuizPart().LooksFor(Place.Hills,
            [
                Pic("🏔️", -280, 130, 430),
                HighGround.Grass(30),
                Oval(240, 10, 250, 70, "#A9744B", "#7A4E2E"),
                HighGround.Pond(600, -330, 1300, 290),
                Cord("#8A5A3C", 8, new(-180, 440), new(-80, 405), new(20, 395), new(120, 405), new(220, 440)),
                Pic("🏮", -95, 350, 110),
                Pic("🏮", 135, 350, 110),
                Host(),
            ],
            [
                Playing("January", -270, 200, 330, 340, Pic("❄️", -270, 350, 150),
                    Friend("owl", -270, Pose.Cheer, .5f, 0).Wears(Clothes.Scarf),
                    Pic("❄️", -420, 420, 100).Moves(-430, 110, .1f, 1.4f),
                    Pic("❄️", -180, 420, 100).Moves(-170, 130, .3f, 1.4f)),
                Playing("February", 20, 290, 220, 260, Pic("🧧", 20, 290, 180),
                    Pic("🧧", 20, 290, 180).Wobbles(8, .1f),
                    Pic("🪙", 20, 290, 90).Moves(-60, 130, .2f, .4f),
                    Pic("🪙", 20, 290, 90).Moves(90, 120, .3f, .4f)),
                Playing("March", 240, 90, 190, 200, Pic("🌱", 240, 80, 160),
                    Pic("🌻", 240, 160, 320).Grows(.3f, 0, .02f).Grows(1, .1f, .7f)),
                Playing("April", 480, 190, 250, 330, AsOne(Pic("🌧️", 480, 310, 200), Pic("🐌", 480, 70, 150)),
                    Pic("🌧️", 480, 330, 220).Wobbles(5, .1f),
                    Pic("🐌", 480, 70, 150),
                    Pic("☂️", 480, 180, 200).Comes(.2f)),
                Playing("May", 780, 80, 320, 260, Tulips(780, 70),
                    Pic("🐭", 780, 90, 120).Moves(780, 195, .2f, .3f),
                    Tulips(780, 70)),
                Playing("June", 640, -240, 420, 250, Pic("dragon-boat", 640, -230, 380),
                    Pic("dragon-boat", 640, -230, 380).Moves(150, -230, .1f, 1.2f).Moves(640, -230, 1.5f, 1.2f)),
                Playing("cake", -230, -190, 260, 260, Pic("🎂", -230, -190, 230),
                    Friend("panda", -230, Pose.Eat, .6f, -335, "🍰").Feels(Feeling.Yummy)),
            ],
            ("Grandma gives me a red envelope. Which month is it?", "February"),
            ("The year is one day old, and it's snowing.", "January"),
            ("Boom, boom! The dragon boats are racing.", "June"),
            ("It rains on Snail's birthday.", "April"),
            ("Mouse says: My birthday is in May.", "May"),
            ("Look, something small and green comes up!", "March"),
            ("Happy birthday, Panda! What does he want?", "cake"),
            ("It comes after April and before June.", "May"),
            ("Open your umbrella! Which month is it?", "April"),
            ("It's the second month of the year.", "February")), Grows.Cake)
            .Ends("panda", "Is it my birthday again? Hooray!");
    }
}
