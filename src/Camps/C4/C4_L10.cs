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
        (Place.Sea, "#4FA3FF"),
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
        // She swims in a pond.
        one == 4 ? Near("pond", -460, -200, 720) : null,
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
            (Friend("pip", -330, Pose.Swim, 1.5f, -400), Friend("panda", 1300, Pose.Row, .95f, -400).Moves(600, -400, .5f, 1.2f)),
            (Pic("pip on the slide", -330, -80, 560), Visits("bear", Pose.Clap)),
            (Together("pip", Pose.Hug, "grandma", -330), Visits("fox", Pose.Cheer)),
        ];
        return Story([.. Week.Zip(days, (d, who) => (
            d.Day == "Sunday" ? "On Sunday I visit Grandma. And everybody comes, too!" : d.Line,
            PageOf(d.Place,
                who.Pip,
                who.With,
                d.Day == "Sunday" ? Friend("rabbit", 1300, size: .72f).Walks(270, 1.4f) : null,
                Leaf(Array.IndexOf(Week, d), 260, 310, 460))))]);
    }

    // In the sea one is far from the beach.
    static Node PageOf(Place place, params IEnumerable<IPiece?> with) => place == Place.Sea ? View(new(place), 2, 0, -20, with) : Page(place, with);

    static Node Visits(string who, Pose does) => Friend(who, 1200).Walks(650, .5f).Does(does, 2.4f);

    public Node V3() => TellAndAsk(Words.Retold(
        ("On Monday my fingers are blue and red.", "I have a green nose and a brush. Which day?"),
        ("On Tuesday all the birds listen to me.", "La, la, la! What day is it today?"),
        ("On Wednesday my ball flies over the tree.", "One more goal! Which day is it?"),
        ("On Thursday I'm as quiet as a book.", "Shh! I'm on page fifty."),
        ("On Friday I'm as wet as a fish.", "I'm wet up to my ears. What day is it?"),
        ("On Saturday I'm first on the slide.", "Up the ladder, and down again. Wheee!"),
        ("On Sunday Grandma and I make pancakes.", "Mmm, pancakes! What day is it today?")), Telling.Photos).ToldOn(
        Page(Place.Classroom,
            Friend("pip", -60, Pose.Cheer, .85f).Dressed(hands: "#4F7BFF"),
            Pic(Dyed("🖐️", "#E8404F"), 230, 10, 190),
            Pic(Dyed("🖐️", "#4F7BFF"), 270, -200, 190)),
        Page(Place.Theatre,
            Friend("pip", 60, Pose.Sing, .85f),
            Friend("🐦", -170, Pose.Sit, .55f),
            Friend("red bird", 260, Pose.Sit, .55f),
            Friend("🦉", 350, Pose.Sit, .5f, -150)),
        Page(Place.Park,
            Pic("🌳", 200, -190, 480),
            Friend("pip", -110, Pose.Stand, .8f).Does(Pose.Cheer, .8f),
            Pic("⚽", -60, -330, 130).Moves(190, 90, .1f, .8f)),
        Page(Place.Library,
            Friend("pip", -60, Pose.Read, .85f),
            Friend("owl", 230, Pose.Hush, .8f)),
        PageOf(Place.Sea,
            Friend("pip", 20, Pose.Swim, 1.1f, -230),
            Friend("🐠", 270, Pose.Jump, .8f, -130)),
        Page(Place.Playground,
            Pic("pip on the slide", 0, -150, 560),
            Friend("bear", 310, Pose.Stand, .7f)),
        Page(Place.Kitchen,
            Friend("grandma", -110, Pose.Cook, .8f),
            Friend("pip", 220, Pose.Catch, .8f),
            Pic("🥞", 230, 70, 170).Bobs(0, 60, .2f)));

    public Node V4()
    {
        // Each with a spoon.
        static IEnumerable<Node> Guests(Pose pose, float x, float step, float foot) =>
            new[] { "fox", "bear", "panda", "owl", "mouse" }.Zip(SideBySide(5, step), (who, at) => Friend(who, x + at, pose, .95f, foot, "🥄").Feels(Feeling.Yummy));

        return TalkInPictures(
            Page(Place.LivingRoom,
            [
                .. Guests(Pose.Cheer, 0, 260, -290),
                Pic("🎂", 0, -230, 620),
                Friend("grandma", -760, Pose.Laugh, 1.1f, -450),
                Friend("pip", 760, Pose.Clap, 1.15f, -450),
            ]).Bare(),
            ("rabbit happy", "Pip, can you play with me on Monday?", Page(Place.Street,
                Friend("rabbit", -330, Pose.Hold, 1.3f, -440, "⚽"),
                Friend("pip", 400, Pose.Hold, 1.3f, -440, "🎨"))),
            ("pip happy", "No, I can't. On Monday I paint.", View(new(Place.Classroom), 1.2f, 0, 60,
                Friend("pip", -250, Pose.Paint, 1.5f, -500),
                Friend("rabbit", 620, Pose.Shrug, 1.1f, -440))),
            ("rabbit happy", "And what about Friday?", View(new(Place.Street), 1.4f, 200, 60,
                Friend("rabbit", -30, Pose.PointUp, 1.7f, -760),
                Pic("⚽", 420, -60, 300).Bobs(0, 160, .2f).Bobs(0, 160, .9f).Bobs(0, 160, 1.6f))),
            ("pip proud", "On Friday I swim.", PageOf(Place.Sea,
                Friend("pip", 0, Pose.Swim, 1.8f, -400),
                Friend("🐠", 640, Pose.Jump, 1, -200))),
            ("rabbit sad", "You have no day for me!", Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("rabbit", -60, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Sad),
                Pic("⚽", 420, -310, 250))),
            ("pip happy", "Yes, I do! On Sunday we visit Grandma.", Page(Place.Street,
                Pic("🌈", -286, 150, 700),
                Pic("🌈", 286, 150, 700).Mirrored(),
                Together("pip", Pose.Hug, "rabbit", 0, 1.35f, -440))),
            ("rabbit happy", "Hooray! Everybody, we're going to Grandma's!", Page(Place.Street,
            [
                .. Guests(Pose.Jump, 230, 290, -290),
                Friend("rabbit", -660, Pose.Shout, 1.3f, -440),
            ])),
            ("pip worried", "Hello, Grandma? How big is your cake?", Page(Place.Street,
            [
                .. Guests(Pose.Hold, 230, 290, -290),
                Friend("pip", -640, Pose.Phone, 1.4f, -440),
            ])));
    }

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
        const float foot = -220;
        (int Day, string Line, Node Seen)[] later =
        [
            (0, "Look, a blue sun! What day is it?", AsOne(Friend("pip", 90, Pose.Cheer, .75f, foot), Scenic.Plank(-150, -20, 290, 350), Scenic.Box(-150, -20, 250, 310, 10, Color.White), Pic("blue sun", -150, 0, 220))),
            (4, "Can you see me under the water?", AsOne(Scenic.Box(0, -10, 540, 440, 50, "#8FDCF5", "#2F86C9"), Friend("pip", 0, Pose.Swim, .75f, -130), Friend("🐠", 170, Pose.Stand, .4f, 70), Pic("🫧", -170, 130, 110))),
            (2, "The ball is in the net!", AsOne(Pic("🥅", 70, -30, 440), Pic("⚽", 100, -60, 130), Friend("pip", -190, Pose.Cheer, .6f, foot))),
            (6, "Grandma gives me the first piece.", AsOne(Friend("grandma", -120, Pose.Hold, .72f, foot, "🍰"), Friend("pip", 140, Pose.Clap, .72f, foot))),
            (3, "The story is so good! One more page.", AsOne(Friend("pip", 0, Pose.Read, .85f, foot))),
            (5, "Who wants to go down with me?", Pic("pip on the slide", 0, 0, 460)),
            (1, "One, two, three, and all sing with me!", AsOne(Friend("🐦", -190, Pose.Sit, .5f, foot), Friend("pip", 0, Pose.Sing, .75f, foot), Friend("red bird", 190, Pose.Sit, .5f, foot))),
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
            target_objs = [.. later.Select(l => Later(Panel($"place {Week[l.Day].Day}", 0, 165, 1160, 530, "#FFFBEF",
                l.Seen.At(-270, 0),
                Gap("gap", 380, 200).At(320, 0).Add(new Slot { acceptedItemType = Type(l.Day) }).Node).Framed("#C98E5C")))],
        };
        Tell(part, [.. mornings.Select(m => m.Line), .. later.Select(l => l.Line)]);
        return On(Place.LivingRoom, Scene(part,
        [
            .. mornings.Select((m, i) => i == 5
                // There it is, and nobody sits on it.
                ? Page(Place.Playground,
                    Pic("🛝", 130, -130, 640),
                    Friend("pip", -900, Pose.Run, 1.15f, holds: m.Thing).FacingRight().Moves(-420, Ground, .1f),
                    Leaf(i, 620, 290, 400))
                : Page(Place.Street,
                    Scenic.Box(-480, 60, 960, 1120, 0, "#FFD9B0", "#F2B98A"),
                    Near("window", -790, 60, 300),
                    Near("open door", -400, -40, 860),
                    Pic("🪴", -760, -280, 260),
                    Friend("pip", -420, Pose.Hold, 1.15f, -300, m.Thing).Moves(-120, -430, .3f, .8f),
                    i == 2 ? Friend("fox", 640, Pose.Hold, 1, -430, "⚽") : null,
                    Leaf(i, 470, 300, 480))),
            Later(Group("excercise", 0, 0, 1800, 800,
            [
                .. part.target_objs,
                Group("homes", 0, -215, 1800, 130, [new Row { Spacing = new(14, 0) }, .. part.itemTranforms]),
            ])),
        ]));
    }

    // Each day brings somebody to the same meadow, and at the end it is full.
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
        return ReadTheCard([.. said.Zip(
        [
            Friend("pip", -430, Pose.Sing, .7f, -420),
            AsOne(Near("pond", -120, -350, 400), Friend("duck", -120, Pose.Swim, .62f, -430)),
            Friend("mei", 0, Pose.Paint, .52f, -190),
            AsOne(Near("bench", 225, -150, 240), Friend("rabbit", 225, Pose.Read, .48f, -190)),
            Friend("grandma", 550, Pose.Cook, .5f, -200),
            AsOne(Pic("🥅", 330, -300, 340), Friend("fox", 330, Pose.Shrug, .42f, -420), Pic("⚽", 210, -390, 90), Pic("⚽", 450, -390, 90)),
            AsOne(Pic("🛝", 780, -220, 430), Friend("bear", 740, Pose.Sit, .4f, -100)),
        ])]);
    }

    // Everything that she does in a week is in one park. Pip runs where the child sends her, and does it.
    public Node V7()
    {
        var waiting = Friend("pip", -500, Pose.Jump, .8f);
        static Node Pool() => Near("pond", 0, -30, 520);
        static Node Stage() => AsOne(Scenic.Plank(0, -130, 330, 70), Scenic.Plank(0, -180, 380, 50));
        static Node Pip(Pose pose, float x = 0, float foot = -160) => Friend("pip", x, pose, .68f, foot);

        var park = new CardQuizPart().LooksFor(Place.Hills,
            [
                // The upper things stand on a hill of their own.
                Scenic.Oval(300, -290, 2000, 780, "#A9E284", "#6FC25E"),
                Host(),
                waiting,
            ],
            [
                Goes("Monday", -290, 150, [Near("easel", 0, 0, 330)], [Pip(Pose.Paint), Pic("🌞", 0, 230, 130).Comes(.5f)]),
                Goes("Tuesday", 70, 150,
                    [Stage(), Scenic.Box(0, -40, 16, 200, 8, "#5C6F92"), Pic("🎤", 0, 80, 170).Turned(45)],
                    [Stage(), Pip(Pose.Sing, foot: -110), Friend("🐦", -150, Pose.Sit, .4f, -110), Friend("red bird", 150, Pose.Sit, .4f, -110)]),
                Goes("Thursday", 430, 150,
                    [Near("bench", 0, -60, 340), Pic("📚", 0, 20, 190)],
                    [Near("bench", 0, -60, 340), Pip(Pose.Read), Pic("📚", 130, 0, 140)]),
                Goes("Sunday", 790, 170,
                    [Pic("🏡", 0, 20, 380)],
                    [Pic("🏡", 0, 20, 380), Together("pip", Pose.Hug, "grandma", -30, .6f, -180), Figure("🎂", 140, -110, 140).Comes(.4f)]),
                Goes("Wednesday", -130, -230, [Pic("🥅", 0, 30, 400), Pic("⚽", 30, -110, 120)],
                    [Pic("🥅", 70, 30, 400), Pip(Pose.Kick, -110, -190).FacingRight(), Pic("⚽", 0, -140, 120).Moves(130, 20, .2f, .4f)]),
                Goes("Friday", 300, -270, [Pool()], [Pool(), Friend("pip", 0, Pose.Swim, .95f, -70).Bobs(-50, 0, .1f).Bobs(50, 0, .8f)]),
                Goes("Saturday", 740, -190, [Pic("🛝", 0, 0, 440)], [Pic(Week[5].Picture, 0, 20, 500)]),
            ],
            ("It's Wednesday! Where is the ball, Pip?", "Wednesday"),
            ("It's Friday. Pip wants to be as wet as a fish!", "Friday"),
            ("It's Monday, and Pip wants to paint the sky.", "Monday"),
            ("It's Saturday. Up the ladder, Pip, and down again!", "Saturday"),
            ("It's Tuesday. The birds are waiting for her song.", "Tuesday"),
            ("It's Thursday. Shh! Where can Pip read?", "Thursday"),
            ("It's Sunday! Who makes a cake for us all?", "Sunday"));
        park.Get<Approach>()!.Enough = 0;
        return park;

        Node Goes(string day, float x, float y, Node[] waits, Node[] does) => Playing(day,
            x, y, 340, 320, Group("", x, y, 0, 0, waits),
            Group("", x, y, 0, 0, [new Instead { of = waiting }, .. does]));
    }

    // The week is a train. When it is full, three photos lack their day.
    public Node V8()
    {
        var part = new C4_L10_V8 { initIntroStr = "Seven wagons, seven days! Put them in.", dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        Node Found(int day, float width, float height, float letters, params IEnumerable<Node> with) => Later("right", Group("", 0, 0, width, height,
            [
                new PopUp(),
                Panel("day", 0, 0, width, height, Week[day].Color, Text(Week[day].Day, letters, 0, 0, width - 16, color: Color.White, weight: 800)),
                .. with,
            ]));
        Node[] wagons = [.. Week.Select((_, i) => Gap($"day {i + 1}", Wagon - 40, 104).At(PlaceOf(i).X, PlaceOf(i).Y).With(
            Text($"{i + 1}", 80, 0, 0, 180, weight: 800),
            Found(i, Wagon - 40, 104, 68, Pic(Week[i].Picture, 0, 142, 190))))];
        int[] photos = [0, 4, 6];
        Node[] names = [.. photos.Select((day, i) => Gap($"picture {i + 1}", 400, 120).At((i - 1) * 560, -110).With(Found(day, 400, 120, 80)))];
        PlacesFor(part, [.. wagons, .. names]);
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
            Ask("What day comes after Wednesday?", "Thursday,day 4"),
            Ask("Pip paints. What day is it?", "Monday,picture 1"),
            Ask("Pip visits Grandma. What day is it?", "Sunday,picture 3"),
            Ask("And when does Pip swim?", "Friday,picture 2"),
        ];
        part.train = Group("train", 0, 0, 0, 0, [.. Train(), .. wagons]);
        part.photos = Later(Group("photos", 0, 0, 0, 0,
        [
            .. photos.Select((day, i) => Panel("photo", (i - 1) * 560, 110, 500, 620, Color.White, Pic(Week[day].Picture, 0, 60, 420))),
            .. names,
        ]));
        return WithCounter(Scene(part,
        [
            new Backdrop(Place.Hills),
            part.train,
            part.photos,
            Group("days", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i * 3 % 7 - 3) * 256, -302))),
        ]), part,
            Page(Place.Hills,
                Group("week", 1900, 40, 0, 0,
                [
                    .. Train(),
                    .. Week.Select((d, i) => Pic(d.Picture, PlaceOf(i).X, PlaceOf(i).Y + 142, 190)),
                    .. Week.Select((d, i) => Text(d.Day, 68, PlaceOf(i).X, PlaceOf(i).Y, Wagon - 40, color: Color.White, weight: 800)),
                ]).Sized(.84f).Moves(190, 40, .1f, 3),
                Friend("grandma", -760, Pose.Hold, 1.1f, -430, "🎂")))
            .Ends("grandma", "Here comes the week! And here is the cake!");
    }

    const float Wagon = 410;

    // Three wagons follow the engine, and the others come round the hill.
    static Vector2 PlaceOf(int day) => day < 3 ? new(-340 + day * 430, 190) : new(-645 + (day - 3) * 430, -130);

    IEnumerable<Node> Train() =>
    [
        .. new[] { 90, -230 }.Select(y => Scenic.Box(0, y, 2600, 14, 7, "#8A93A6")),
        Pic("🚂", -740, 220, 300),
        .. Week.SelectMany((d, i) => new[]
        {
            Scenic.Box(PlaceOf(i).X - 215, PlaceOf(i).Y - 40, 60, 16, 8, "#5C6A85"),
            Scenic.Box(PlaceOf(i).X, PlaceOf(i).Y, Wagon - 16, 140, 30, d.Color, d.Color.Darker(.1f)),
            Scenic.Oval(PlaceOf(i).X - 120, PlaceOf(i).Y - 74, 56, 56, "#3B4663"),
            Scenic.Oval(PlaceOf(i).X + 120, PlaceOf(i).Y - 74, 56, 56, "#3B4663"),
        }),
    ];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("pip on the slide", 512, () => Group("", 0, 0, 512, 512,
            Pic("🛝", 0, -50, 410),
            Friend("pip", -40, Pose.Sit, .54f, 0)));
        Coats.Dye("blue sun", "☀️", new(.3f, .6f, 2.2f), .15f);
    }
}
