using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip has something nice to do every day, and on Sunday everybody wants to come to Grandma's.</summary>
public sealed class C4_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From Monday to Sunday", "📅");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Room,
        Place.Classroom,
        Place.Street,
        Place.LivingRoom,
        Place.Hills,
        Place.Playground,
        Place.Hills,
    ];

    public override string[] Hosts => ["mei", "pip", "pip", "rabbit", "pip", "owl", "fox", "grandma"];

    // Pip does it all herself.
    public override Word[] Words =>
    [
        new("Monday", Doing("pip", Pose.Paint), "On Monday I paint."),
        new("Tuesday", Doing("pip", Pose.Sing), "On Tuesday I sing."),
        new("Wednesday", Doing("pip", Pose.Kick), "On Wednesday I play football."),
        new("Thursday", Doing("pip", Pose.Read), "On Thursday I read a book."),
        new("Friday", Doing("pip", Pose.Swim), "On Friday I swim."),
        new("Saturday", "pip on the slide", "On Saturday I go to the playground."),
        new("Sunday", Doing("pip", Pose.Hug, with: "grandma"), "On Sunday I visit Grandma."),
    ];

    public override Phrase[] Phrases => ["On Monday I paint.", "What day is it today?"];

    public override Phrase[] Tale => ["Pip has something nice to do every day.", "On Sunday she visits Grandma, and everybody wants to come, too."];

    (string Day, Sprite Picture, Place Place, string Line, Color Color)[] Week => [.. Words.Zip(days, (word, day) => (word.Text, word.Picture, day.Place, word.Sentence, day.Color))];

    static readonly (Place Place, Color Color)[] days =
    [
        (Place.Classroom, "#FF7F7F"),
        (Place.Theatre, "#FF9F4A"),
        (Place.Park, "#F2B705"),
        (Place.Library, "#5CCB72"),
        (Place.Beach, "#4FA3FF"),
        (Place.Playground, "#7D74E8"),
        (Place.LivingRoom, "#E872B5"),
    ];

    Node Leaf(int day, float x, float y, float width) => Panel(Week[day].Day, x, y, width, width * .55f, Color.White,
        Flat("top", 0, width * .2f, width, width * .15f, Week[day].Color, width * .07f),
        Text(Week[day].Day, width * .17f, 0, -width * .05f, width - 20, weight: 800));

    public Node V1() => Song("mei", "ring",
        ("Monday, Tuesday, come and play,", Days(0, 1)),
        ("Wednesday, Thursday, every day!", Days(2, 3)),
        ("Friday, Saturday, jump with me,", Days(4, 5)),
        ("Sunday is for you and me!", Page(Place.Meadow,
            new Confetti(),
            Leaf(6, 0, 380, 420),
            Friend("pip", -560, Pose.Dance),
            Together("mei", Pose.Hug, "grandma", size: .85f),
            Friend("fox", 560, Pose.Dance))));

    Node Days(int one, int two) => Page(Place.Meadow,
        Leaf(one, -395, 310, 460).Comes(.2f),
        Leaf(two, 430, 310, 460).Comes(1.2f),
        Figure(Week[one].Picture, -460, -110, 430),
        Figure(Week[two].Picture, 460, -110, 430),
        Friend("mei", 0, Pose.Dance));

    // The day's leaf hangs over her.
    public Node V2()
    {
        (Node Pip, Node With)[] days =
        [
            (Friend("pip", -250, Pose.Paint, 1.15f), Visits("mouse", Pose.Clap)),
            (Friend("pip", -250, Pose.Sing, 1.15f), Visits("rabbit", Pose.Dance)),
            (Friend("pip", -250, Pose.Kick, 1.15f).FacingRight(), Visits("fox", Pose.Catch)),
            (Friend("pip", -250, Pose.Read, 1.15f), Visits("owl", Pose.Read)),
            (Friend("pip", -250, Pose.Swim, 1.3f), Visits("panda", Pose.Jump)),
            (Pic("pip on the slide", -330, -80, 560), Visits("bear", Pose.Clap)),
            (Together("pip", Pose.Hug, "grandma", -330), Visits("fox", Pose.Cheer)),
        ];
        return Story([.. Week.Zip(days, (d, who) => (
            d.Day == "Sunday" ? "On Sunday I visit Grandma. And everybody comes, too!" : d.Line,
            Page(d.Place,
                who.Pip,
                who.With,
                d.Day == "Sunday" ? Friend("rabbit", 1300, size: .9f).Walks(270, 1.4f) : null,
                Leaf(Array.IndexOf(Week, d), 260, 310, 460))))]);
    }

    static Node Visits(string who, Pose does) => Friend(who, 1200).Walks(650, .5f).Does(does, 2.4f);

    public Node V3() => TellAndAsk(Words.Retold(
        ("On Monday my fingers are blue and red.", "I have a green nose and a brush. Which day?"),
        ("On Tuesday all the birds listen to me.", "La, la, la! What day is it today?"),
        ("On Wednesday my ball flies over the tree.", "One more goal! Which day is it?"),
        ("On Thursday I'm as quiet as a book.", "Shh! I'm on page fifty."),
        ("On Friday I'm as wet as a fish.", "I'm wet up to my ears. What day is it?"),
        ("On Saturday I'm first on the slide.", "Up the ladder, and down again. Wheee!"),
        ("On Sunday Grandma and I make pancakes.", "Mmm, pancakes! What day is it today?")), Telling.Book);

    public Node V4() => Dialogue(
        ("rabbit happy ⚽ at -420 size 1.2", "Pip, can you play with me on Monday?", "pip at 380 size 1.2"),
        ("pip happy paints", "No, I can't. On Monday I paint."),
        ("rabbit happy throws ⚽", "And what about Friday?"),
        ("pip proud", "On Friday I swim.", "🛟 at 380 -225 size 1.05"),
        ("rabbit sad", "You have no day for me!", "pip surprised"),
        ("pip happy hugs at rabbit", "Yes, I do! On Sunday we visit Grandma.", "🛟 goes, rabbit happy hugback"),
        ("rabbit happy shouts at -800", "Hooray! Everybody, we're going to Grandma's!",
            "pip laughs at -580, fox comes 🥄, bear comes 🥄, panda comes 🥄, mouse comes 🥄, owl comes 🥄"),
        ("pip worried phones", "Hello, Grandma? How big is your cake?",
            "rabbit jumps, fox yummy 🥄, bear yummy 🥄, panda yummy 🥄, mouse yummy 🥄, owl yummy 🥄"));

    // In the morning she stands at her door with one thing; later one sees what it was for.
    public Node V5()
    {
        (string Line, Sprite Thing)[] mornings =
        [
            ("Monday! Where is my big brush?", "🎨"),
            ("Tuesday! I have a new song.", "🎤"),
            ("Wednesday! Fox is waiting with the ball.", "👟"),
            ("Thursday! I must take this book back.", "📕"),
            ("Friday! Here is my towel. Where is the sea?", "towel"),
            ("Saturday! Nobody is on the slide yet.", "🧃"),
            ("Sunday! Wait, Grandma, I'm coming!", "💐"),
        ];
        (int Day, string Line)[] later =
        [
            (0, "Look, a blue sun! What day is it?"),
            (4, "Can you see me under the water?"),
            (2, "The ball is in the net!"),
            (6, "Grandma gives me the first piece."),
            (3, "The story is so good! One more page."),
            (5, "Who wants to go down with me?"),
            (1, "One, two, three, and all sing with me!"),
        ];
        static Item.ItemType Type(int day) => Item.ItemType.i1 + day;
        Item[] cards = [.. Week.Select((d, i) => DragCard(d.Day, 236, 130, longest: 9).Add(new Item { itemType = Type(i) }))];
        var part = new C4_L10_V5
        {
            introSectionCount = Week.Length - 1,
            isGlad = true,
            cards = cards,
            answerTypeList = [.. later.Select(l => Type(l.Day))],
            itemTranforms = [.. cards.Select(c => Home(c.Node))],
            target_objs = [.. later.Select(l => Later(Panel($"place {Week[l.Day].Day}", 0, 150, 960, 460, "#FFFBEF",
                Pic(Week[l.Day].Picture, -230, 0, 430),
                Gap("gap", 330, 180).At(240, 0).Add(new Slot { acceptedItemType = Type(l.Day) }).Node).Framed("#C98E5C")))],
        };
        Tell(part, [.. mornings.Select(m => m.Line), .. later.Select(l => l.Line)]);
        return On(Place.LivingRoom, Scene(part,
        [
            .. mornings.Select((m, i) => Page(Place.Street,
                Flat("house", -330, 40, 760, 800, "#FFD9B0", 30),
                Flat("frame", -330, -20, 420, 680, "#A9704A", 30),
                Flat("hall", -330, -30, 360, 640, "#FFF3D6", 20),
                Pic("🪴", -620, -240, 210),
                Friend("pip", -330, Pose.Hold, 1.15f, holds: m.Thing),
                i == 2 ? Friend("fox", 720, Pose.Hold, .9f, holds: "⚽") : null,
                Leaf(i, 420, 270, 560))),
            Later(Group("excercise", 0, 0, 1800, 800,
            [
                .. part.target_objs,
                Group("homes", 0, -215, 1800, 130, [new Row { Spacing = new(14, 0) }, .. part.itemTranforms]),
            ])),
        ]));
    }

    // The week comes to the hills, one Pip after the other.
    public Node V6()
    {
        var said = Words.Saying(
            ("Tuesday", "Tuesday sounds like la, la, la."),
            ("Friday", "Friday is wet from head to toe."),
            ("Monday", "Monday has all the colours."),
            ("Thursday", "Thursday whispers."),
            ("Sunday", "Sunday smells of pancakes."),
            ("Wednesday", "Wednesday has two goals."),
            ("Saturday", "Saturday goes up, and then it goes down."));
        return ReadTheCard([.. said.Select((word, i) => (word, Pic(word.Picture, -430 + i * 205, i % 2 == 0 ? -70 : -230, 250)))]);
    }

    // Everything that she does in a week is in one park. Pip runs where the child sends her, and does it.
    public Node V7()
    {
        var waiting = Friend("pip", -520, Pose.Jump, .75f);
        return new CardQuizPart().LooksFor(Place.Hills,
            [
                // The upper things stand on a hill of their own.
                Scenic.Oval(300, -290, 2000, 680, "#A9E284", "#6FC25E"),
                Host(),
                waiting,
            ],
            [
                Goes("Monday", -300, 130, [Flat("bench", 0, -110, 230, 30, "#B97B4B", 10), Pic("🎨", 0, -5, 190)], [Pic(Week[0].Picture, 0, 10, 320)]),
                Goes("Tuesday", 40, 130,
                    [Flat("stage", 0, -110, 260, 40, "#B97B4B", 12), Pic("🎤", 0, 0, 190)],
                    [Flat("stage", 0, -110, 260, 40, "#B97B4B", 12), Pic(Week[1].Picture, 0, 40, 300)]),
                Goes("Thursday", 380, 130, [Flat("bench", 0, -110, 230, 30, "#B97B4B", 10), Pic("📚", 0, 0, 220)],
                [
                    Pic("📚", 100, -40, 170),
                    Pic(Week[3].Picture, -40, 10, 310),
                ]),
                Goes("Sunday", 750, 150,
                    [Pic("🏡", 0, 20, 340)],
                    [Pic("🏡", 0, 20, 340), Pic(Week[6].Picture, -20, -30, 290).Comes(.1f), Figure("🎂", 130, -70, 120).Comes(.4f)]),
                Goes("Wednesday", -180, -210, [Pic("🥅", 20, 20, 270), Pic("⚽", 30, -60, 90)],
                [
                    Pic("🥅", -80, 20, 250),
                    Pic(Week[2].Picture, 70, 10, 300),
                ]),
                Goes("Friday", 250, -230, [Pool()], [Pool(), Pic(Week[4].Picture, 0, 30, 330).Bobs(-50, 0, .1f).Bobs(50, 0, .8f)]),
                Goes("Saturday", 690, -190, [Pic("🛝", 0, 0, 330)], [Pic(Week[5].Picture, 0, 20, 390)]),
            ],
            ("It's Wednesday! Where is the ball, Pip?", "Wednesday"),
            ("It's Friday. Pip wants to be as wet as a fish!", "Friday"),
            ("It's Monday, and Pip wants to paint the sky.", "Monday"),
            ("It's Saturday. Up the ladder, Pip, and down again!", "Saturday"),
            ("It's Tuesday. The birds are waiting for her song.", "Tuesday"),
            ("It's Thursday. Shh! Where can Pip read?", "Thursday"),
            ("It's Sunday! Who makes a cake for us all?", "Sunday"));

        static Node Pool() => Group("pool", 0, -30, 0, 0, Scenic.Oval(0, 0, 420, 190, "#EAF6FF"), Scenic.Oval(0, 0, 380, 156, "#9BDCFF", "#4BA6EA"));

        Node Goes(string day, float x, float y, Node[] waits, Node[] does) => Playing(day,
            x, y, 320, 280, Group("", x, y, 0, 0, waits),
            Group("", x, y, 0, 0, [new Instead { of = waiting }, .. does]));
    }

    // The week is a train. Over it hang three signs without a day.
    public Node V8()
    {
        var part = new C4_L10_V8 { initIntroStr = "Seven wagons, seven days! Put them in.", dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        Node Found(int day, float width, float height, params IEnumerable<Node> with) => Later("right", Group("", 0, 0, width, height,
            [
                new PopUp(),
                Panel("day", 0, 0, width, height, Week[day].Color, Text(Week[day].Day, 40, 0, 0, width - 16, color: Color.White, weight: 800)),
                .. with,
            ]));
        var wagons = Week.Select((_, i) => Gap($"day {i + 1}", Wagon - 28, 94).At(PlaceOf(i), -135).With(
            Text($"{i + 1}", 70, 0, 0, 180, weight: 800),
            Found(i, Wagon - 28, 94, Pic(Week[i].Picture, 0, 116, 160))));
        int[] signs = [0, 4, 6];
        var stations = signs.Select((day, i) => Gap($"picture {i + 1}", 226, 84).At(SignOf(i), 135).With(Found(day, 226, 84)));
        PlacesFor(part, [.. wagons, .. stations]);
        part.dragItems = [.. Week.Select(d => new Card { _identifier = d.Day })];
        part.dragItemList = [.. Week.Select(d => DragCard(d.Day, 240, 96, longest: 9))];
        part.problems =
        [
            Ask("The week begins with this day. Put it on number one.", "Monday,day 1"),
            Ask("What day comes after Monday?", "Tuesday,day 2"),
            Ask("The last day of the week is number seven. What is it?", "Sunday,day 7"),
            Ask("What day comes before Sunday?", "Saturday,day 6"),
            Ask("And what day comes before Saturday?", "Friday,day 5"),
            Ask("What day comes after Tuesday?", "Wednesday,day 3"),
            Ask("One place is empty! What day is it?", "Thursday,day 4"),
            Ask("Pip paints. What day is it?", "Monday,picture 1"),
            Ask("Pip visits Grandma. What day is it?", "Sunday,picture 3"),
            Ask("And when does Pip swim?", "Friday,picture 2"),
        ];
        return WithCounter(Scene(part,
        [
            new Backdrop(Place.Hills),
            .. signs.Select((_, i) => Flat("post", SignOf(i), -30, 22, 420, "#A9704A", 8)),
            .. signs.Select((day, i) => Panel("sign", SignOf(i), 225, 260, 290, Color.White, Pic(Week[day].Picture, 0, 46, 180))),
            .. Train(),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("days", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i * 3 % 7 - 3) * 256, -292))),
        ]), part,
            Page(Place.Hills,
                Group("week", 1400, -80, 0, 0,
                [
                    .. Week.Select((d, i) => Pic(d.Picture, PlaceOf(i), -25, 180)),
                    .. Train(),
                    .. Week.Select((d, i) => Text(d.Day, 40, PlaceOf(i), -135, Wagon - 20, color: Color.White, weight: 800)),
                ]).Moves(240, -80, .1f, 4.5f),
                Friend("grandma", -740, Pose.Hold, holds: "🎂")))
            .Ends("grandma", "Here comes the week! And here is the cake!");
    }

    const float Wagon = 236;

    static float PlaceOf(int day) => -622 + day * Wagon;

    static float SignOf(int sign) => -390 + sign * 330;

    // An engine and a wagon for each day.
    IEnumerable<Node> Train() =>
    [
        Flat("rail", 0, -228, 2600, 12, "#8A93A6", 6),
        Pic("🚂", -848, -138, 200),
        .. Week.SelectMany((d, i) => new[]
        {
            Flat("coupling", PlaceOf(i) - Wagon / 2, -175, 40, 12, "#5C6A85", 6),
            Flat("wagon", PlaceOf(i), -138, Wagon - 12, 124, d.Color, 24),
            Scenic.Oval(PlaceOf(i) - 64, -208, 44, 44, "#3B4663"),
            Scenic.Oval(PlaceOf(i) + 64, -208, 44, 44, "#3B4663"),
        }),
    ];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("pip on the slide", 512, () => Group("", 0, 0, 512, 512,
        Pic("🛝", 0, -50, 410),
        Friend("pip", -40, Pose.Sit, .54f, 0)));
}
