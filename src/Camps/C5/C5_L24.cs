using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip writes her first book, and the child chooses what happens in it.</summary>
public sealed class C5_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My first book", "📖");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Library,
        Place.Park,
        Place.Hills,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Library,
    ];

    public override string[] Hosts => ["pip", "owl", "fox", "panda", "pip", "grandpa", "pip", "pip"];

    public override Word[] Words =>
    [
        new("page", "page", "We turn the page and read on.", "What do we turn when we read?"),
        new("word", "word", "This word has three letters.", "What has three letters?"),
        new("sentence", "sentence", "The sentence ends with a full stop.", "What ends with a full stop?"),
        new("title", "title", "The title is on the front of the book.", "What is on the front of the book?"),
        new("writer", "writer", "The writer writes the book.", "Who writes the book?"),
    ];

    public override Phrase[] Phrases => ["Let's read a book!", ("The fox has a red car.", "🚗")];

    public override Phrase[] Tale => ["Pip writes a book with one sentence on each page.", "Her whole family wants to read it, and Grandpa reads it three times."];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("flat car", 512, canvas =>
    {
        ((Sprite)"🚗").Paint(canvas, new(-20, 300, 532, 500));
        ((Sprite)"💨").Paint(canvas, new(10, 230, 130, 330));
    });

    // Whatever is chosen, it makes a good story.
    static readonly (string Begins, string Ask, string Reader, Color Crayon, (string Word, Sprite Picture)[] Choices)[] pages =
    [
        ("The fox has a red", "Page one! What does the fox have?", "mum", "#FFB3C4", [("car", "🚗"), ("balloon", "🎈"), ("scarf", "🧣")]),
        ("He goes to the", "Page two! Where does he go?", "dad", "#BFE3A0", [("castle", "🏰"), ("forest", "forest"), ("beach", "🏖️")]),
        ("There he meets a big", "Page three! Who is there?", "mei", "#FFD98A", [("dragon", "🐉"), ("robot", "🤖"), ("dinosaur", "🦕")]),
        ("They eat", "Page four! They are hungry. What do they eat?", "grandma", "#AEDCFF", [("popcorn", "🍿"), ("noodles", "🍜"), ("ice cream", "🍦")]),
        ("And then they", "The last page! What do they do?", "grandpa", "#D9C2FF", [("dance", "💃"), ("sing", "🎤"), ("sleep", "💤")]),
    ];

    // Paper, crayon and tape: everybody can see that it is made by hand.
    static Node Book(int page, float x, float y, float size, string text)
    {
        var book = Group("book", x, y, 0, 0,
            Panel("cover", 0, 0, 1440, 620, "#FF8FB8"),
            Flat("left", -350, 0, 690, 580, "#FFFDF5", 24),
            Flat("right", 350, 0, 690, 580, "#FFFDF5", 24),
            Flat("fold", 0, 0, 14, 580, "#E8DCC0", 0),
            Group("crayon", -350, 0, 560, 500, new Picture("scribble") { Color = pages[page].Crayon, KeepAspect = false, Touchable = false }),
            Pic("🦊", -540, -130, 210), Group("place", -300, 20, 340, 340, Later("drawn", Pic("⭐", 0, 0, 340))),
            Tape(-640, 250, 45), Tape(-60, 250, -45),
            Group("lines", 350, 0, 0, 0, new[] { 130, 10, -110, -230 }.Select(line => Flat("line", 0, line, 600, 6, "#BFE0FA", 3))),
            Named("written", Text(text, 96, 350, 20, 600, 480, "#35507F", weight: 800)), Text($"{page + 1}", 60, 630, -245, 80, 70, Color.SoftInk));
        book.Scale = new(size, size);
        return book;

        static Node Tape(float x, float y, float turn)
        {
            var tape = Flat("tape", x, y, 130, 44, Color.Yellow.Fade(.7f), 6);
            tape.Angle = turn;
            return tape;
        }
    }

    static Node Bound(float x, float y) => Panel("our book", x, y, 480, 600, "#FF8FB8", new Springy(), Flat("back", -205, 0, 20, 570, "#E0557A", 8),
        Panel("title", 20, 160, 380, 210, "#FFF6E0",
            Text("A Day with Fox", 72, 0, 0, 350, 200, "#C23F66", weight: 800)), Pic("🦊", 20, -70, 240), Text(
                "by Pip and you", 48, 20, -240, 400, 60, Color.White, weight: 800));

    public Node V1()
    {
        var part = new C5_L24_V1
        {
            beginnings = [.. pages.Select(p => p.Begins)], readers = [.. pages.Select(p => p.Reader)],
            endings = [.. pages.SelectMany(p => p.Choices).Select(c => c.Word)],
            pictures = [.. pages.SelectMany(p => p.Choices).Select(c => c.Picture)],
        };
        Node[] make = [.. pages.Select((p, i) => Book(i, 75, 185, .94f, $"{p.Begins} …"))];
        Node[] read = [.. pages.Select((_, i) => Book(i, i % 2 == 0 ? -150 : 150, 70, 1, ""))];
        part.drawn = [.. make.Concat(read).Select(b => b["place"]["drawn"].Get<Picture>()!)];
        part.written = [.. make.Concat(read).Select(b => b["written"].Get<Label>()!)];
        (string Who, string Line)[][] lines =
        [
            [("pip", "I'm writing my first book!"), ("pip", "But it has no pictures. Can you help me?")],
            .. pages.Select(p => new[] { ("pip", p.Ask) }),
            [("pip", "Our book is ready! Who wants to read it?"), ("dad", "Me!"), ("grandma", "Me, too!")],
            .. pages.Select(p => new[] { (p.Reader, p.Begins) }),
            [
                ("pip", "Grandpa, it's late! What are you doing?"),
                ("grandpa", "I'm reading your book again. It's so good!"),
                ("pip", "Again? That's three times!"),
            ],
        ];
        part.frames = [.. lines.Select(frame => new FrameModel
        {
            contentList = [.. frame.Select(l => l.Line)],
            clipList = [.. frame.Select(l => Spoken(l.Line, l.Who))],
        })];
        return Scene(part,
        [
            Page(Place.LivingRoom,
                Friend("pip", -330, Pose.Write, 1.45f).Feels(Feeling.Happy),
                Table(430, Ground, 560, 260, "#9BDB72"),
                Figure("📖", 330, 60, 290),
                Big("🖍️", 590, 0, 160).Turns(20, 3, .3f).Turns(-10, 3.4f, .3f)),
            .. pages.Select((p, i) => Page(Place.LivingRoom,
            [
                make[i],
                Friend("pip", -790, Pose.Think, .62f),
                .. p.Choices.Select((c, k) => Panel(c.Word,
                    -300 + k * 300, -255, 220, 215, Color.White,
                    Pic(c.Picture, 0, 0, 180)).Calls(part.Choose, k)),
            ])),
            Page(Place.LivingRoom,
                Bound(0, 60),
                Friend("pip", -400, Pose.Cheer),
                Friend("dad", 1200, Pose.Cheer).Walks(480, 1.8f),
                Friend("grandma", -1250, Pose.Wave).Walks(-760, 2.4f),
                Friend("grandpa", 1500).Walks(820, 3)),
            .. pages.Select((p, i) => Page(Place.LivingRoom, read[i], Friend(p.Reader, i % 2 == 0 ? 780 : -780, Pose.Point, .85f))),
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
                Clock(10, 0, -60, 300, 270),
                Pic("armchair", 330, -80, 620),
                Friend("grandpa", 330, Pose.Sit, 1.05f, -350, "title").Feels(Feeling.Happy),
                Box(330, -270, 350, 190, 50, "#FF9FBE", "#E5678F"),
                Box(330, -325, 350, 20, 0, "#FFD9E6"),
                Friend("pip", -1150).Feels(Feeling.Tired).Walks(-380).Does(Pose.Think, 2.4f)),
        ]);
    }

    public Node V2() => TellAndAsk(Words.Retold(
        ("", "It's thin, and we turn it. What is it?"),
        ("", "Three letters hold hands. What do they make?"),
        ("", "Lots of words, and a full stop at the end!"),
        ("", "What is the book's own name?"),
        ("", "Whose pencil is always busy?")), Telling.Book);

    // What Pip reads happens.
    public Node V3() => Dialogue(
        ("fox surprised at 40", "What are you doing, Pip?", "pip writes at 480, bear at 1250"),
        ("pip happy writes", "I'm writing a book about you."),
        ("fox proud jumps", "About me? Then let's read a book!"),
        ("pip happy reads", "Page one: The fox has a red car.", "fox happy drives right at -480"),
        ("fox happy drives at -120", "I love this book! And page two?"),
        ("pip reads", "Page two: Bear sits down on the car.",
            "fox scared head at -690, flat car at -170 -200 size 1.3, bear comes sitontheground happy at -170 up 80"),
        ("fox angry writes", "Oh no! Can I write page three?", "🚒 at 165 -215 size 1.2, pip surprised, bear shy"));

    public Node V4() => ReadTheCard(
    [
        .. Words.Retold(
            "Don't eat the page, Goat!",
            "One little word can say thank you.",
            "A sentence tells you who does what.",
            "Read the title, and then open the book.",
            "The writer has ink on her nose.").Zip<Word, Node>(
        [
            Group("page", -360, Ground + 130, 320, 260, Pic("🐐", 40, 0, 260), Pic("page", -95, -10, 130)),
            Group("word", -70, Ground + 190, 240, 380, Friend("rabbit", 0, Pose.Bow, .6f, -190), Pic("💐", -95, -40, 100)),
            Group("sentence", 230, Ground + 190, 260, 380, Friend("fox", 0, Pose.Drive, .55f, -185)),
            Pic("title", 505, Ground + 120, 240),
            Group("writer", 770, Ground + 190, 300, 380, Friend("mei", 0, Pose.Write, .85f, -190), Scenic.Oval(-4, 58, 26, 24, "#35507F")),
        ]),
    ]);

    // Everything on Pip's table lacks something, until its word has come.
    public Node V5()
    {
        const float top = -85;
        static Node Card(float x, float width, Color color) => Flat("card", x, top + 120, width, 150, color, 24);
        return Wanted.Words(Place.LivingRoom,
            [Table(-190, -215, 1520, 130, "#9BDB72")],
            [
                Wanted.For("title", -790, 75, 290, 360,
                    AsOne(
                        Flat("book", -790, top + 170, 235, 320, "#F2708F", 20),
                        Flat("no title", -775, top + 235, 170, 90, "#FFF6E0", 12),
                        Pic("🦊", -775, top + 105, 130)),
                    Pic("title", -790, top + 170, 340)),
                Wanted.For("page", -430, 75, 360, 330,
                    Pic("📖", -430, top + 150, 320),
                    Pic("page", -430, top + 150, 330).Wobbles(5, .2f)),
                Wanted.For("word", -70, 75, 300, 330,
                    Card(-70, 290, "#FFC93C"),
                    Pic("word", -70, top + 120, 300),
                    Pic("🦊", -70, top + 270, 150).Bobs(0, 50, .2f)),
                Wanted.For("sentence", 310, 75, 330, 330,
                    AsOne(
                        Flat("paper", 310, top + 160, 290, 300, "#FFFFFF", 16),
                        Flat("line", 310, top + 220, 240, 6, "#BFE0FA", 3),
                        Flat("line", 310, top + 150, 240, 6, "#BFE0FA", 3),
                        Flat("line", 310, top + 80, 240, 6, "#BFE0FA", 3)),
                    Pic("sentence", 310, top + 160, 320),
                    Pic("🚗", 700, top + 50, 150).Moves(400, top + 50, .2f, .8f)),
                Wanted.For("writer", 750, 60, 320, 480,
                    AsOne(Table(750, -190, 270, 170), Pic("✏️", 750, 50, 120)),
                    Friend("pip", 750, Pose.Write, 1, -190).Feels(Feeling.Proud)),
            ],
            ("title", "This book has no name!", "My first book! What a good name."),
            ("word", "F, O, X! What do these letters make?", "Hello! Did somebody call me?"),
            ("page", "The story goes on. What can we turn?", "Quick, read on!"),
            ("sentence", "Write who does what, and a full stop.", "The fox has a red car. Here it comes!"),
            ("writer", "Who takes the pencil?", "Shh! Pip is writing."));
    }

    public Node V6() => Spell(new("book", "📖", "", ""), "d");

    // Pip reads in bed, and it is dark.
    public Node V7() => SearchWithTorch(Words.Retold(
        ("Turn the page, but very quietly.", "It's thin, and it has two sides."),
        ("The word is fox. He's asleep, too.", "F, O, X! What is it?"),
        ("That's a long sentence for a tired chick.", "It tells us about a red car."),
        ("The title shines in my light.", "It says: My first book."),
        ("The writer is still awake!", "Who has ideas at midnight?")), Place.Bedroom)
        .Placed(
            ("title", -680, -90, 300),
            ("page", -470, 270, 300),
            ("word", -180, 25, 250),
            ("sentence", 330, 220, 310),
            ("writer", 680, -10, 340))
        .Lying(Friend("pip", -60, Pose.SleepInBed, .95f).Feels(Feeling.Surprised))
        .InTheLight(
            ("title", Pic("✨", 110, 120, 130)),
            ("page", Pic("💨", 165, 60, 120)),
            ("word", AsOne(Pic("🦊", 0, 130, 140), Pic("💤", 90, 190, 80))),
            ("sentence", Pic("🚗", 60, -185, 170)),
            ("writer", Pic("💡", 130, 150, 120)));

    // In the library every book comes alive.
    public Node V8()
    {
        static Node Letter(char letter, float x, Color color) => Panel($"{letter}",
            x, 300, 120, 130, color,
            Text($"{letter}", 90, 0, 0, 110, 120, Color.White, weight: 800));
        static Node Apart(int i) => Letter("fox"[i], -360 + i * 150, new Color[] { "#FF8A3D", "#57C568", "#3D9BFF" }[i]).Turned(-(i * 14 - 14));
        return Closing(new CardQuizPart().LooksFor(Place.Library,
            [
                Table(-270, Ground, 330, 230),
                Table(350, -210, 330, 190),
                Host(),
            ],
            [
                Playing("word", -210, 300, 440, 160, AsOne(Enumerable.Range(0, 3).Select(Apart)),
                [
                    .. Enumerable.Range(0, 3).Select(i => Apart(i).Moves(-330 + i * 122, 300, .1f, .3f).Turns(0, .1f, .3f)),
                    Pic("🦊", 110, 300, 150).Comes(.5f),
                ]),
                Playing("page", -270, 0, 310, 260, Pic("page", -270, 10, 280),
                    Pic("page", -270, 10, 280).Wobbles(7, .1f),
                    Pic("💨", -80, 90, 110).Moves(40, 130, .2f, .8f)),
                Playing("title", 350, 110, 230, 270, Pic("title", 350, 105, 260),
                    Pic("title", 350, 105, 260).Moves(350, 200, .1f, .3f).Grows(1.5f, .1f, .3f)),
                Playing("sentence", 815, 265, 250, 260, Pic("sentence", 815, 260, 260),
                    Pic("sentence", 815, 260, 260).Wobbles(5, .1f),
                    Pic("🚗", 600, 160, 150).Moves(760, 160, .1f, .6f)),
                Playing("car", 120, -255, 280, 190, Pic("🚗", 120, -255, 250),
                    Friend("fox", 120, Pose.Drive, .55f, -330).FacingRight().Moves(330, -330, .2f, 1.2f)),
                Playing("pencil", 430, -250, 200, 180, Pic("✏️", 430, -245, 170),
                    Stroke("M 0 0 Q 30 -50 60 0 T 120 0 T 180 0", 12, "#3D9BFF").At(330, -315),
                    Pic("✏️", 380, -240, 170).Moves(570, -240, .1f, 1)),
                Playing("writer", 760, -150, 300, 360, Friend("mei", 760, Pose.Write, .85f, -330),
                    Friend("mei", 760, Pose.Cheer, .85f, -330).Feels(Feeling.Proud),
                    Pic("💡", 900, 60, 110).Comes(.2f)),
            ],
            ("Let's read a book! What do we turn?", "page"),
            ("Look at the front! What do you read first?", "title"),
            ("Who thinks of the story?", "writer"),
            ("Put three letters together, and you have a …", "word"),
            ("Six words stand in a row, with a full stop.", "sentence"),
            ("Brum, brum! What is Fox driving?", "car"),
            ("It can write, but it can't read.", "pencil"),
            ("My first book! Where can you read that?", "title"),
            ("The fox has a red car. Word or sentence?", "sentence"),
            ("Grandpa wants to read on. He turns the …", "page")), Grows.Rocket)
            .Ends("pip", "My next book is about the moon!");
    }
}
