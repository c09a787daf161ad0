using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The internet is down, and Grandma opens a trunk full of things that used to do its work.</summary>
public sealed class C12_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Long ago and today", "🕰️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Bedroom,
        Place.Museum,
        Place.Street,
        Place.Library,
        Place.Shop,
        Place.Museum,
        Place.Bedroom,
        Place.Station,
    ];

    public override string[] Hosts => ["grandma", "pip", "jun", "grandma", "owl", "jun", "mei", "grandma", "grandma"];

    public override Word[] Words =>
    [
        new("used to", "⏳"),
        new("nowadays", "📱"),
        new("ancient", "🏺"),
        new("oil lamp", "🪔"),
        new("feather pen", "feather-pen"),
        new("cassette", Cassette),
        new("fax machine", "📠"),
    ];

    public override Phrase[] Phrases => ["People used to write with feathers.", "Nowadays they type.", "Did Grandma use to have a phone?"];

    public override Phrase[] Tale => ["The internet is down for one day.", "Grandma shows what she used to do, and nobody wants the day to end."];

    const string Girl = "girl in a brown photo", Selfie = "Mei and her phone", Vase = "cracked vase", Cart = "horse and cart", Well = "old well",
        Cassette = "cassette with a pencil", Sleeping = "sleeping cloud", Screen = "price on a screen", Chalk = "price in chalk";

    static readonly Color tape = "#7A4B2B", brown = "#9A622E66";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Girl, () =>
        [
            Flat("frame", 0, 0, 560, 590, "#FFF6E4", 14),
            Flat("sky", 0, 20, 500, 500, "#E7C79B", 8),
            Friend("👧🏻", 0, Pose.Wave, .8f, -225),
            Flat("brown", 0, 20, 500, 500, brown, 8),
        ]);
        Sprite.Paint(Selfie, () => [Friend("mei", 60, Pose.Phone, .95f, -285), Pic("📸", -190, 170, 190)]);
        Sprite.Paint(Vase, () =>
        [
            Pic("🏺", 0, 0, 570),
            Stroke("M -60 150 L -10 90 L -50 30 L 10 -40", 12, "#5F3216"),
            Stroke("M -10 90 L 60 60 L 90 10", 9, "#5F3216"),
        ]);
        Sprite.Paint(Cart, () => [Pic("wooden-cart", 130, -60, 340), Pic("🐎", -130, -40, 330)]);
        Sprite.Paint(Well, () =>
        [
            Flat("post", -170, 40, 34, 420, "#8A5A3C", 8),
            Flat("post", 170, 40, 34, 420, "#8A5A3C", 8),
            Cut("M -270 0 L 0 -150 L 270 0 Z", 20, "#C0533F").At(0, 190),
            Flat("rope", 0, 110, 10, 190, "#D9B88A", 4),
            Pic("🪣", 0, -10, 150),
            Flat("stones", 0, -180, 460, 210, "#A9B1C2", 40),
            Flat("water", 0, -95, 390, 36, "#57BFF5", 18),
        ]);
        Sprite.Paint(Cassette, () =>
        [
            Flat("body", 0, 0, 580, 380, "#3D4457", 40),
            Flat("label", 0, 50, 480, 200, "#FFF1C9", 20),
            Text("Songs", 70, 0, 110, 400, color: Color.Red, weight: 800),
            Flat("window", 0, 10, 360, 110, "#5C4634", 50),
            Oval(-120, 10, 90, 90, Color.White),
            Oval(120, 10, 90, 90, Color.White),
            Oval(-120, 10, 40, 40, "#3D4457"),
            Oval(120, 10, 40, 40, "#3D4457"),
            Cut("M -170 0 L -130 -60 L 130 -60 L 170 0 Z", 10, "#565F78").At(0, -185),
        ]);
        Sprite.Paint(Sleeping, () =>
        [
            Flat("tablet", 0, 0, 590, 450, "#3D4457", 40),
            Flat("screen", 0, 0, 530, 390, "#CFE8FF", 20),
            Pic("☁️", 0, -20, 330),
            Stroke("M -70 0 Q -45 20 -20 0", 9, "#5F6779").At(0, -20),
            Stroke("M 20 0 Q 45 20 70 0", 9, "#5F6779").At(0, -20),
            Pic("💤", 150, 120, 120),
        ]);
        Sprite.Paint(Screen, () => [Pic("🖥️", 0, 0, 590), Text("$5", 170, 0, 70, 400, color: Color.Green, weight: 800)]);
        Sprite.Paint(Chalk, () =>
        [
            Flat("frame", 0, 0, 520, 420, "#A9704A", 20),
            Flat("board", 0, 0, 460, 360, "#3B4A52", 10),
            Text("5 c", 170, 0, 0, 400, color: Color.White, weight: 800),
        ]);
    }

    static Node Room(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

    /// <summary>A photo from the time when photos were brown.</summary>
    static Node Old(Node page, float x, float y, float width) => Panel("photo", x, y, width + 30, width * .5625f + 30, "#FFF6E4",
        Photo(page, 0, 0, width),
        Flat("brown", 0, 0, width, width * .5625f, brown, 30));

    public Node V1()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("mei worried", "The internet is down! What shall we do all day?",
                Room(Friend("mei", -420, Pose.Shoulders, 1.35f), Pic(Sleeping, 330, 20, 720))),
            ("fox sad", "No films, no games, no messages. This is the end.",
                Room(Friend("fox", 60, Pose.Lie, 1.4f, -270), Friend("mei", -700, Pose.Head, 1.05f))),
            ("grandma", "We used to have no internet at all.",
                Room(
                    Friend("grandma", -420, Pose.Cheer, 1.25f),
                    Pic("open chest", 220, -170, 560),
                    Pic("🦋", 160, -60, 110).Moves(-60, 330, .4f, 2),
                    Pic("🦋", 250, -40, 90).Moves(480, 360, .7f, 2.2f),
                    Pic("🦋", 320, -60, 80).Moves(740, 190, 1, 2.4f))),
            ("jun surprised", "None? Then how did you find an answer?",
                Room(Friend("jun", -280, Pose.Head, 1.4f), Friend("grandma", 380, Pose.Listen, 1.25f), Pic("open chest", 760, -230, 330))),
            ("grandma happy", "We asked Grandma.",
                Room(
                    Friend("grandma", -560, Pose.Point, 1.2f),
                    Old(Page(Place.Garden,
                        Friend("👵🏻", -620, Pose.Point, 1.3f),
                        Friend("👧🏻", -160, Pose.Think, 1),
                        Friend("👦🏻", 110, Pose.Think, 1),
                        Friend("👧🏻", 380, Pose.Think, 1),
                        Friend("👦🏻", 650, Pose.Think, 1),
                        Friend("👧🏻", 900, Pose.Think, 1)), 260, 90, 960))),
            ("pip surprised", "What's this? A suitcase for a mouse?",
                Room(Friend("pip", -340, Pose.PointUp, 1.45f), Pic(Cassette, 300, 40, 560), Friend("mouse", 760, Pose.Cheer, 1.2f))),
            ("grandma", "It's a cassette. This is how we looked for a song.",
                Room(
                    Friend("grandma", -460, Pose.Hold, 1.25f, holds: "✏️"),
                    Pic(Cassette, 280, 40, 680),
                    Pic("✏️", 145, 50, 260).Turns(360, .3f, 1.6f).Turns(720, 2, 1.6f))),
            ("fox scared", "I love this music! Help, I'm in it!",
                Room(
                    Friend("fox", 0, Pose.Dance, 1.45f),
                    Stroke("M -250 -90 C 60 -160 60 -20 -200 10 S 240 90 -190 150 S 260 190 230 -60", 20, tape).At(0, -30),
                    Stroke("M 220 60 C 400 120 420 -80 640 -10", 20, tape),
                    Pic(Cassette, 720, -90, 300),
                    Friend("pip", -620, Pose.Laugh, 1.15f))),
            ("owl", "In ancient times people used to read by one of these.",
                Evening(
                    Oval(190, -40, 980, 860, "#FFD97A40"),
                    Friend("owl", -200, Pose.Read, 1.4f),
                    Pic("🪔", 330, -130, 420))),
            ("bear", "\"Dear Panda\" … Oh! Sorry, Panda!",
                Evening(
                    Friend("bear", -260, Pose.Write, 1.3f),
                    Pic("feather-pen", 120, -90, 260),
                    Friend("panda", 480, Pose.Shoulders, 1.25f).Feels(Feeling.Surprised),
                    Oval(450, 190, 90, 70, "#2B63B8"),
                    Oval(540, -40, 130, 90, "#2B63B8"),
                    Oval(410, -110, 70, 60, "#2B63B8"),
                    Oval(110, -260, 210, 50, "#2B63B8"))),
            ("jun", "Ping! The internet is back. Did anybody hear it?",
                Evening(
                    Pic("📱", 700, -200, 300).Bobs(0, 40, .4f),
                    Friend("grandma", 0, Pose.Sit, 1.15f, -310),
                    Friend("mei", -330, Pose.SitOnTheGround, 1.1f),
                    Friend("fox", -660, Pose.SitOnTheGround, 1.1f),
                    Friend("pip", 330, Pose.SitOnTheGround, 1.1f),
                    Pic("🪔", 640, 190, 190))),
            ("mei happy", "Shh! Grandma is telling us a story.",
                Evening(
                    Pic("📱", 500, -230, 300),
                    Pic("cushion", 500, 260, 420).Moves(500, -190, .4f, .7f),
                    Friend("mei", 130, Pose.Mouth, 1.25f),
                    Friend("grandma", -330, Pose.Read, 1.2f),
                    Friend("fox", -720, Pose.SitOnTheGround, 1.1f))),
        ];
        var part = new C12_L07_V1();
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select(t => t.Page));
    }

    public Node V2() => TellAndAsk(
    [
        Taught("oil lamp", "This oil lamp used to be the only light in the house.", "What did people read by before lamps had a switch?"),
        Taught("feather pen", "People used to write with feathers. The goose was cold.", "What needs a bird and a pot of ink?"),
        Taught("cassette", "A cassette can hold twenty songs and one sandwich crumb.", "What did you turn with a pencil?"),
        Taught("fax machine", "The fax machine used to send letters through the telephone.", "What ate a letter here and spat it out there?"),
        new("ancient vase", Vase, "This vase is ancient. It's older than Grandma and all her cousins.", "Which one must nobody drop?"),
    ], Telling.Photos).ToldOn(
        Evening(
            Pic("🪔", 240, -160, 260),
            Friend("👧🏻", -70, Pose.Read, .9f),
            Oval(240, -60, 420, 420, "#FFE27A55")).Bare(),
        Page(Place.Farm,
            Friend("👴🏻", -120, Pose.Write, .85f),
            Pic("feather-pen", 80, -90, 200),
            Pic("🪿", 270, -200, 260).Trembles(.3f)),
        Room(
            Pic(Cassette, 70, -150, 440),
            Pic("🎵", -90, 60, 110).Bobs(0, 40, .3f),
            Pic("🥪", 260, -40, 150),
            Pic("🎶", 230, 70, 120).Bobs(0, 40, .6f)).Bare(),
        Room(
            Pic("📠", 70, -170, 400),
            Pic("✉️", 70, -60, 210).Moves(70, 60, .3f, 1.2f)).Bare(),
        Page(Place.Museum,
            Pic(Vase, 70, -110, 470),
            Friend("grandma", 300, Pose.Point, .7f)));

    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("oil lamp", PictureOf("oil lamp")),
            ("coin", "🪙"),
            ("phone", "☎️"),
            ("feather pen", PictureOf("feather pen")),
            ("cassette", PictureOf("cassette")),
            ("ancient vase", Vase),
            ("fax machine", PictureOf("fax machine")),
        ];
        Node Shown(string name, float x, float y, float size) => Later(name, Pic(things.First(t => t.Name == name).Picture, x, y, size));
        (string Who, string Line, Node Page)[] told =
        [
            ("grandma", "Today my living room becomes a museum!",
                Page(Place.LivingRoom, Friend("grandma", -260, Pose.Sweep, 1.35f), Pic("open chest", 420, -190, 480))),
            ("jun", "\"Please touch everything!\" That's a good sign.",
                Page(Place.LivingRoom,
                    Friend("jun", -660, Pose.Paint, 1.25f),
                    Panel("sign", 400, 90, 860, 380, Color.White,
                        Text("Please touch", 100, 0, 60, 700, color: Color.Red, weight: 800),
                        Text("everything!", 100, 0, -70, 700, color: Color.Red, weight: 800)))),
            ("owl worried", "Not the vase!",
                Page(Place.LivingRoom,
                    Friend("owl", -330, Pose.Run, 1.35f),
                    Pic(Vase, 330, 20, 560).Wobbles(14, .4f),
                    Pic("cushion", 330, -300, 330))),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("The vase is ancient. It belongs behind glass.", "ancient vase,glass box", "Now even Fox can walk past it."),
            ("People used to write here. Put the feather pen beside the ink.", "feather pen,desk", "The goose is looking for it."),
            ("The oil lamp used to hang over the bed and smell a little.", "oil lamp,hook", "Not under the curtain, please!"),
            ("Which one can sing? Touch it!", " ,cassette", "La la la, crunch. That was the crumb."),
            ("It used to stand in every office and say \"beep\".", "fax machine,office", "Beep! A letter from 1989."),
            ("Did Grandma use to have a phone? Touch the one with a tail!", " ,phone", "It couldn't leave the house."),
            ("This coin is two thousand years old. Quick, into the box!", "coin,glass box", "An ice cream used to cost one. Perhaps."),
        ];
        var part = new C12_L07_V03
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            contentList = [.. told.Select(t => t.Line)],
            clipList = [.. told.Select(t => Spoken(t.Line, t.Who))],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => DragCard(t.Name, 185, 185, t.Picture))],
        };
        foreach (var card in part.dragItemList) card.With(RightMark(185, 185)).Calls(part.OnCardClick1);
        Node[] places =
        [
            Group("glass box", -320, 110, 360, 460,
                new Shape { Color = Color.Clear },
                Flat("foot", 0, -190, 330, 90, "#A9704A", 14),
                Flat("glass", 0, 30, 330, 350, "#CFEBFF90", 20).With(new Shape
                {
                    Color = Color.Clear,
                    Radius = 20,
                    Border = 10,
                    BorderColor = Color.White,
                }),
                Shown("ancient vase", -60, 10, 230),
                Shown("coin", 95, -80, 110)),
            Group("desk", 70, 110, 330, 460,
                new Shape { Color = Color.Clear },
                Pic("table", 0, -110, 360),
                Pic("📜", -80, 40, 140),
                Shown("feather pen", 70, 70, 190)),
            Group("hook", 440, 110, 330, 460,
                new Shape { Color = Color.Clear },
                Pic("🛏️", 0, -120, 330),
                Pic("🪝", 0, 190, 110),
                Shown("oil lamp", 0, 70, 190)),
            Group("office", 800, 110, 300, 460,
                new Shape { Color = Color.Clear },
                Pic("table", 0, -110, 330),
                Pic("🗂️", -70, 40, 120),
                Shown("fax machine", 55, 60, 200)),
        ];
        PlacesFor(part, places);
        return On(Place.Museum, Scene(part,
        [
            .. told.Select(t => t.Page),
            Later("museum", new Node { With =
            {
                Host(),
                places,
                part.dragItemList.Zip(SideBySide(7, 205), (card, x) => Home(card, x + 215, -250)),
            } }.Fill()),
        ]));
    }

    public Node V4()
    {
        (string Line, string Answer, Sprite Picture, Sprite Old, string Right, string Wrong)[] asked =
        [
            ("A horse used to pull us home. What takes us home nowadays?", "bus", "🚌", Cart,
                "Nowadays the horse sits inside and looks out.", "It drinks no water and eats no hay."),
            ("A man used to light every lamp with a long stick.", "light bulb", "💡", "🪔",
                "One click, and the whole street shines.", "What hangs over your table?"),
            ("Shops used to write their prices with chalk.", "screen", Screen, Chalk, "Nowadays the prices can dance.", "It's flat, and it glows."),
            ("People used to wait a month for a letter.", "phone", "📱", "✉️",
                "Now we only wait for Bear to find his glasses.", "It's small, and it rings in the cinema."),
            ("Grandma used to carry water from the well.", "tap", "tap",
                Well, "It comes up to the ninth floor by itself.", "Turn it, and your hands get wet."),
            ("Children used to sweep the whole house.", "robot", "🤖", "🧹", "It even sweeps under the cat.", "It never says \"later\"."),
        ];
        float[] row = [.. SideBySide(6, 235).Select(x => x + 215)];
        // Where each thing has its place in the street, and how large it is there.
        (float X, float Y, float Size)[] there =
        [
            (-300, 0, 350),
            (-60, 300, 190),
            (640, 250, 240),
            (270, 260, 170),
            (250, 0, 240),
            (800, -10, 250),
        ];
        Node Street(int done) => Group("street", 0, 0, 0, 0,
        [
            // The brown air of long ago clears up.
            Flat("air", 0, 0, 2200, 1200, ((Color)"#A8703A").Fade((6 - done) * .09f), 0),
            Flat("lamp post", there[1].X, 70, 26, 330, "#5F6779", 10),
            Flat("window sill", there[3].X, 165, 250, 24, "#8A5A3C", 10),
            Flat("shop sign", there[2].X, 125, 290, 24, "#8A5A3C", 10),
            .. asked.Select((a, i) => Pic(i < done ? a.Picture : a.Old, there[i].X, there[i].Y, there[i].Size)),
            done < 6 ? Friend("👧🏻", 640, Pose.Sweep, .5f, -120) : Friend("👧🏻", 610, Pose.Cheer, .5f, -120),
        ]);
        var part = new ReplacePart
        {
            bgImg = [.. Enumerable.Range(0, 7).Select(done => done == 0 ? Street(0) : Later(Street(done)))],
            targetObj = [.. there.Select(at => Group("there", at.X, at.Y, 0, 0))],
        };
        (string, Sprite?)[] cards = [.. asked.OrderBy(a => a.Answer, StringComparer.Ordinal).Select(a => (a.Answer, (Sprite?)a.Picture))];
        part.Knows(cards, [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        part.cardTransList = [.. cards.Zip(row, (card, x) => CardNode(card.Item1, 210, 210, x, -230))];
        return On(Place.Street, Scene(part, [.. part.bgImg, .. part.targetObj, Host(), .. part.cardTransList]));
    }

    public Node V5()
    {
        (Node Seen, string Line, string[] Words, string Answer, string Reply)[] asked =
        [
            (Page(Place.Cave,
                Pic("boiling-pot", 0, -40, 620),
                Pic("🔥", 0, -380, 330),
                Pic("🪵", -420, -300, 300)), "There's no cable anywhere in this kitchen.",
                ["ancient", "modern", "electric"], "ancient", "It's an ancient kitchen with a fire in the middle."),
            (Page(Place.Farm, Friend("👴🏻", -380, Pose.Think, 1.25f), Pic("🪿", 420, -120, 620)), "He needs a new pen, and the goose is worried.",
                ["ink", "a feather", "an egg"], "a feather", "He made his feather pen out of it. Poor goose!"),
            (Page(Place.Classroom, Friend("mei", -320, Pose.Type, 1.4f), Friend("jun", 460, Pose.Type, 1.4f)), "Their fingers fly over the keys.",
                ["sing", "type", "draw"], "type", "Nowadays they type, and the geese are happy."),
            (Page(Place.LivingRoom, Pic("🎵", -560, 260, 230), Pic("🎶", 560, 260, 260), Oval(-190, 0, 300, 300, Color.Ink), Oval(190, 0, 300, 300, Color.Ink),
                Pic("⚙️", -190, 0, 250).Turns(360, .3f, 3), Pic("⚙️", 190, 0, 250).Turns(360, .3f, 3)), "Two little wheels, and a song begins.",
                ["cassette", "bicycle", "clock"], "cassette", "Grandma has danced to this cassette a thousand times."),
            (Page(Place.Room,
                Pic("✉️", -560, 60, 330),
                Pic("➡️", -60, 60, 260),
                Pic("🇫🇷", 480, 60, 460)), "The letter goes in here, and it comes out in Paris.",
                ["fridge", "fax machine", "oven"], "fax machine", "The fax machine was faster than any postman."),
            (Page(Place.Street, Friend("👨🏻", -180, Pose.Carry, 1.2f, holds: "🥛"), Pic("🔔", 460, 180, 260), Flat("brown", 0, 0, 2000, 1100, brown, 0)),
                "Nowadays we go to the shop for milk, but long ago …",
                ["he used to come", "he wants to come"], "he used to come", "Yes, before sunrise, with a bell."),
        ];
        var rows = asked.Select(a => a.Words.Zip(SideBySide(a.Words.Length, a.Words.Length == 2 ? 640 : 460),
            (word, x) => CardNode(word, a.Words.Length == 2 ? 600 : 420, 150, x + 215, -240)).ToArray()).ToArray();
        foreach (var card in rows.SelectMany(r => r)) card["face"]["text"].Get<Label>()!.FontSize = 66;
        var part = new C12_L07_V5
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))],
            cards = [.. asked.SelectMany(a => a.Words).Select(word => new Card { _identifier = word })],
            cardTransList = [.. rows.SelectMany(r => r)],
            IntroPanel = Group("pictures", 215, 155, 0, 0,
                asked.Select(a => Later(Panel("picture", 0, 0, 884, 510, Color.White, new Springy(), Photo(a.Seen, 0, 0, 860))))),
            ButtonPanel = Group("words", 0, 0, 0, 0, rows.Select(r => Later(Group("row", 0, 0, 0, 0, r)))),
        };
        return On(Place.Library, Scene(part, Host(), part.IntroPanel, part.ButtonPanel));
    }

    public Node V6()
    {
        var part = new C12_L07_V6();
        var stall = part.Lays(Staging.Market,
            [
                ("lamp", "🪔"),
                ("headphones", "🎧"),
                ("kettle", "🫖"),
                ("tablet", Sleeping),
                ("robot", "🤖"),
                ("umbrella", "☂️"),
                ("scooter", "🛴"),
                ("scissors", "✂️"),
            ],
            ("What's new, and as thin as a biscuit? A thousand books live in it.", "tablet", "Grandma used to need a whole wall for them."),
            ("They sing for you, and nobody else can hear it.", "headphones", "We used to sing so that everybody heard it."),
            ("It hums, and it needs no petrol. Hold on tight!", "scooter", "Grandma has just borrowed it. Where is she?"),
            ("It cleans, and at night it sleeps in the wall.", "robot", "Did Grandma use to have one? Yes: Grandpa!"));
        foreach (var card in part.cardTransList)
            card.Add(Later("new",
                Pill("", 70, 80, 130, 62, Color.Red, new PopUp(), Text("new", 48, 0, 0, 130, color: Color.White, weight: 800)).Turned(-12)));
        return On(Place.Shop, Scene(part, [Host(), .. stall])).WhenFound(
            ("tablet", Pic("📚", -70, 70, 110).Grows(1.3f, .2f)),
            ("headphones", Pic("🎶", -80, 60, 110).Bobs(0, 30, .3f)),
            ("scooter", Friend("grandma", 0, Pose.Cheer, .36f, -70).Moves(-80, -70, .2f, .8f)),
            ("robot", Pic("🧹", -80, -20, 130).Turns(30, .2f, .4f).Turns(-20, .7f, .4f)));
    }

    public Node V7()
    {
        (string One, Sprite Old, string Other, Sprite New, string Reply)[] pairs =
        [
            ("oil lamp", PictureOf("oil lamp"), "light bulb", "💡", "Both chase the dark away."),
            ("feather pen", PictureOf("feather pen"), "keyboard", "⌨️", "Both know every letter."),
            ("cassette", PictureOf("cassette"), "headphones", "🎧", "With both of them Fox dances."),
            ("fax machine", PictureOf("fax machine"), "e-mail", "📧", "Both bring letters without a postman."),
            ("cart", Cart, "car", "🚗", "One eats hay, and the other one drinks petrol."),
            ("abacus", "🧮", "calculator", "calculator", "Both say that two and two are four."),
        ];
        int[] mixed = [3, 8, 0, 10, 5, 7, 2, 11, 6, 1, 9, 4];
        (string Name, Sprite Picture)[] all = [.. pairs.Select(p => (p.One, p.Old)), .. pairs.Select(p => (p.Other, p.New))];
        var part = new XTwoTapPart
        {
            opening = "Who used to do the same work? Bring old and new friends together!",
            problems = [.. pairs.Select(p => Ask("", $"{p.One},{p.Other}").Reply(p.Reply))],
            cards = [.. mixed.Select(i => new Card { _identifier = all[i].Name, _sprite = all[i].Picture })],
            cardTransList = [.. mixed.Zip(InRows(12, 4, 345, 235, 215, 95), (i, at) => CardNode(all[i].Name, 310, 212, at.X, at.Y))],
        };
        return On(Place.Museum, Scene(part,
        [
            Host(Pose.Think),
            // Behind the cards two old friends come to light.
            Panel("photo", 215, 95, 1344, 768, Color.White, Photo(Page(Place.LivingRoom,
                Together("grandma", Pose.Hug, "mei", -160, 1.25f),
                Pic(Cassette, 480, -160, 330),
                Pic("🎧", 480, 60, 260)), 0, 0, 1310)),
            .. part.cardTransList,
        ]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("fax machine", PictureOf("fax machine")),
            ("ancient vase", Vase),
            ("cassette", PictureOf("cassette")),
            ("phone", "📱"),
            ("oil lamp", PictureOf("oil lamp")),
            ("feather pen", PictureOf("feather pen")),
        ];
        float[] row = [.. SideBySide(6, 235).Select(x => x + 215)];
        var part = new ColliderCardpart { top = Group("top", 215, 420, 0, 0) };
        part.Knows([.. things.Select(t => (t.Name, (Sprite?)t.Picture))],
            ("Good night, little wheels! You've sung enough.", "cassette", "Sleep well, all twenty songs.", ""),
            ("Careful! This one still drips on my carpet.", "feather pen", "One more blue spot. Panda knows how that feels.", ""),
            ("Blow it out first, then pack it.", "oil lamp", "Phoo! Who has turned off the stars?", ""),
            ("It said \"beep\" one last time.", "fax machine", "Beep, beep. That means \"good night\".", ""),
            ("Wrap this one in three jumpers. It's ancient!", "ancient vase", "It looks like a fat little grandma now.", ""),
            ("Nowadays nobody sleeps without this. Tonight we do!", "phone", "Lid down, eyes closed. Good night, Grandma!", ""));
        part.cardTransList = [.. things.Zip(row, (t, x) => CardNode(t.Name, 205, 205, x, -240))];
        return On(Place.Bedroom, Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Night),
            Host(Pose.Hold, "🕯️"),
            part.top,
            Pic("open chest", 215, 90, 560),
            Group("basket", 215, 120, 620, 480,
                Group("in it", 0, 25, 0, 0, things.Select((t, i) => Later(t.Name, Pic(t.Picture, (i - 2.5f) * 82, i % 2 * 36, 165)))),
                Group("front", 0, -165, 560, 290, new Mask { Radius = 0 }, Pic("open chest", 0, 135, 560))),
            .. part.cardTransList,
        ]));
    }

    public Node V9() => new C12_L07_V9().Closes(Place.Station, Grows.House,
    [
        ("Grandma [used] to ride to school on a goat.",
            Page(Place.Farm, Pic("🐐", 60, -120, 760), Friend("👧🏻", 120, Pose.Cheer, 1.1f, 0), Flat("brown", 0, 0, 2000, 1100, brown, 0))),
        ("People wrote with feathers, but [nowadays] they have keyboards.", Page(Place.Classroom, Friend("mei", 0, Pose.Type, 1.7f))),
        ("This vase is [ancient]: it's two thousand years old.", Page(Place.Museum, Pic(Vase, 0, 0, 860))),
        ("It got dark, so she lit the oil [lamp].",
            Page(new Backdrop(Place.LivingRoom, Mood.Night), Friend("grandma", -340, Pose.Point, 1.5f), Pic("🪔", 340, -60, 560))),
        ("The goose gave him a [feather] for his pen.", Page(Place.Farm, Pic("🪿", -260, -60, 780), Pic("🪶", 460, 120, 420))),
        ("My uncle still has this song on [cassette].", Page(Place.Room, Pic(Cassette, 0, -30, 820), Pic("🎵", 640, 330, 230))),
        ("A letter is coming out of the [fax] machine.", Page(Place.Room, Pic("📠", 0, -60, 820), Pic("✉️", 0, 330, 330))),
        ("Nobody needs ink here. Nowadays they [type].",
            Page(Place.Library, Friend("zarir", -300, Pose.Type, 1.5f), Friend("rabbit", 480, Pose.Type, 1.5f))),
        ("[Did] Grandma use to have a phone?", Page(Place.LivingRoom, Pic("☎️", 260, -60, 700), Friend("jun", -520, Pose.Think, 1.5f))),
        ("Everybody loved the old things. So we opened a [museum].",
            Page(Place.Museum, Pic("open chest", 160, -100, 760), Pic("🎟️", -560, 120, 420))),
    ]).Ends("grandma", "All aboard! Next stop: yesterday!");
}
