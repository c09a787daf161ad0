/*
 * Builds a lesson of nine scenes, V1 to V9, from pages, figures and pictures placed by
 * coordinates. Paint registers composed pictures under constant names before the scenes are asked
 * for, and the scenes then use those names as they use an emoji. Yard, Desk and Bee are small
 * builders for things that recur. Most scenes are a single expression handed to a scene maker,
 * with words tied to pictures by string keys. V6 and V7 instead fill a part object first, and the
 * order of their children and lists has to agree with the indexes that C11_L24_V6 and C11_L24_V7
 * count with.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody shows what the camp has taught. Fox's volcano gets three spoonfuls, and then three from each of his friends.</summary>
public sealed class C11_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The science fair", "🏆");

    /// <summary>
    /// Nine entries in the order of V1 to V9, matching the places the scenes name themselves: V2
    /// plays in the museum, V4 in the laboratory, V8 opens in the hills. V3 names no place in its
    /// own code, so this list is where its school yard is written down. Move an entry here whenever
    /// scenes change their order.
    /// </summary>
    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Museum,
        Place.SchoolYard,
        Place.Laboratory,
        Place.Garden,
        Place.SchoolYard,
        Place.Museum,
        Place.Hills,
        Place.Theatre,
    ];

    /// <summary>
    /// Runs parallel to Places, one host for each scene. The names fit who leads there: the owl
    /// opens V1, Jun stands beside the table in V4, Grandma asks for help in V5, and the fox ends
    /// V9.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "bear", "jun", "grandma", "owl", "grandpa", "mei", "fox"];

    /// <summary>
    /// These strings are the keys under which Paint registers its pictures, so a scene must use the
    /// constant or exactly the same text. Prize is a plain emoji and needs no painting. RedButton
    /// is the button alone, for V3, where a nose does the pressing, while Press has the finger on
    /// it. RedButton is written without spaces because V3 puts it into stage directions whose words
    /// are separated by spaces.
    /// </summary>
    const string Project = "table with a volcano", Explain = "mei and her drawing", Visitor = "grandma with a ticket", Model = "jun and his rocket",
        RedButton = "red-button",
        Press = "finger on a red button", Prize = "🏆";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so no scene has to ask for it. For that the method must stay static, without parameters and
    /// return value, and reachable within the assembly. Don't rely on another module initializer
    /// having run first.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pieces are listed from back to front. The board spans y from -55 to 275, the table top
        // lies around -150, and the volcano comes last so that it stands before the board with its
        // foot on the table.
        Sprite.Paint(Project, () =>
        [
            Box(0, 110, 560, 330, 30, "#FFFDF2", "#FFEFC9").Edged(12, "#5C8FD8"),
            Pic("🖍️", -190, 170, 120),
            Pic("🌋", 0, 150, 170),
            Pic("📈", 180, 160, 140),
            Box(0, -150, 590, 50, 20, "#D9A06B", "#B98552"),
            Box(-230, -230, 40, 140, 10, "#B98552"),
            Box(230, -230, 40, 140, 10, "#B98552"),
            Pic("kitchen-volcano", 0, -40, 230),
        ]);
        // The board covers x from -35 to 295, so ice, arrow and water at 60, 135 and 215 all fit
        // on it. Mei stands to its left and is turned right, towards it. The three listeners come
        // last and low, in front of the board.
        Sprite.Paint(Explain, () =>
        [
            Box(130, 120, 330, 300, 24, Color.White, "#E9F4FF").Edged(10, "#5C8FD8"),
            Pic("🧊", 60, 130, 120),
            Pic("➡️", 135, 130, 60),
            Pic("💧", 215, 130, 110),
            Friend("mei", -170, Pose.Point, .82f, -250).FacingRight(),
            Pic("🐭", 20, -210, 150),
            Pic("🐰", 135, -210, 150),
            Pic("🐼", 245, -210, 150),
        ]);
        // The door is listed first, so Grandma stands before it and not behind it.
        Sprite.Paint(Visitor, () => [Pic("🚪", 170, 20, 500), Friend("grandma", -90, Pose.Hold, .9f, -290, holds: "🎟️")]);
        // The rocket is a picture of its own, listed after Jun, so it covers his hands and can be
        // far larger than something passed as holds.
        Sprite.Paint(Model, () => [Friend("jun", 0, Pose.Hold, 1, -290), Pic("cardboard-rocket", 0, -110, 330)]);
        // The bright oval has the size of the dark one but sits 60 higher, from -70 to -10, so a
        // dark rim shows below it as the side of a raised button.
        Sprite.Paint(RedButton, () =>
        [
            Box(0, -150, 560, 230, 60, "#C9D3E6", "#97A6C4"),
            Oval(0, -70, 440, 250, "#B3202C"),
            Oval(0, -10, 440, 250, "#FF5A5F", "#E8303A"),
            Oval(-90, 40, 150, 60, "#FFA3A6"),
        ]);
        // Here the bright oval is only 30 above the dark one, -40 against -70, half as much as on
        // RedButton, so the button looks pushed in under the finger.
        Sprite.Paint(Press, () =>
        [
            Box(0, -150, 520, 220, 60, "#C9D3E6", "#97A6C4"),
            Oval(0, -70, 380, 220, "#B3202C"),
            Oval(0, -40, 380, 210, "#FF5A5F", "#E8303A"),
            Pic("👇🏻", 0, 150, 290),
        ]);
    }

    /// <summary>
    /// Takes pieces one by one or as one collection. The sponge page in V1 needs the second way,
    /// because it spreads a computed row of sponges between other pieces.
    /// </summary>
    static Node Yard(params IEnumerable<IPiece?> with) => Page(Place.SchoolYard, with);

    /// <summary>
    /// Legs follow the width: a desk of 700 has them at -280 and 280 from its middle. The things
    /// are placed relative to the desk and not to the page, so a beehive at -190 on a desk at 340
    /// appears at 150. They come after the table top and are drawn over it.
    /// </summary>
    static Node Desk(float x, float width, params IEnumerable<Node> things) => Group("desk", x, 0, 0, 0,
        [
            Box(-width * .4f, -280, 30, 150, 8, "#B98552"),
            Box(width * .4f, -280, 30, 150, 8, "#B98552"),
            Box(0, -200, width, 40, 16, "#D9A06B", "#B98552"),
            .. things,
        ]);

    // Striped like a bee, and with wings.
    static Node Bee(float x, Pose pose, float size, Sprite? holds = null) =>
        Friend("bear", x, pose, size, holds: holds).Dressed(shirt: "#FFC93C", front: "🐝");

    /// <summary>
    /// Zarir's machine is a chain of timings, each start being the end of the step before: the ball
    /// rolls from .3 to 1 and on to 1.6, the wheel turns until 2.8, then the bell swings. Change
    /// one duration and the later starts must move too. The thirty sponges come .05 apart, the last
    /// at 1.45, while the foam is already shrinking; V7 asks about thirty, so keep both numbers
    /// alike. The volcano is no figure with a voice, so Speaks lends it the bear's.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "Welcome to our science fair, dear visitors!")],
            Yard(
                Friend("owl", -420, Pose.Cheer, 1.25f),
                Pic("gate", 60, -60, 560),
                Friend("grandma", 480, Pose.Wave, 1.05f),
                Friend("grandpa", 780, Pose.Wave, 1.05f))),
        ([("bear happy", "My project shows how honey is made. Buzz!")],
            Yard(Bee(-360, Pose.Dance, 1.2f), Desk(340, 760, Pic("beehive", -190, -60, 270), Pic("🌼", 30, -90, 190), Pic("🍯", 230, -90, 200)))),
        ([("grandma", "May I taste it?"), ("bear shy", "There was some this morning.")],
            Yard(Friend("grandma", -420, Pose.Hold, 1.15f, holds: "🥄"), Desk(60, 420, Pic("🫙", 0, -80, 230)), Bee(520, Pose.Shoulders, 1.2f))),
        ([("zarir proud", "If you press this button, the bell rings.")],
            Yard(Friend("zarir", -560, Pose.Point, 1.2f), Pic("funny-machine", 140, -60, 680), Pic(Press, 620, -210, 260))),
        ([("grandpa", "And how does it work?")],
            Yard(
                Friend("grandpa", -680, Pose.Point, 1.05f),
                Pic("ramp", -240, -190, 340),
                Pic("⚽", -330, 20, 90).Moves(-160, -180, .3f, .7f).Moves(110, -240, 1, .6f),
                Pic("lever", 140, -190, 330),
                Pic("⚙️", 450, -90, 260).Turns(180, 1.6f, 1.2f),
                Pic("🔔", 780, -100, 130).Turns(24, 2.8f, .15f).Turns(-24, 2.95f, .15f))),
        ([("jun", "This is my model of the skeleton. It's me!")],
            Yard(Friend("jun", -300, Pose.Wave, 1.25f), Pic("skeleton", 340, -70, 560))),
        ([("rabbit", "Put two fingers on your wrist, and count!")],
            Yard(Friend("rabbit", -460, Pose.Jump, 1.3f), Pic("pulse", 340, -30, 600))),
        ([("fox proud", "And now my volcano! Exactly three spoonfuls.")],
            Yard(Friend("fox", -420, Pose.Cheer, 1.25f), Desk(300, 700, Pic("kitchen-volcano", 0, -20, 380)))),
        ([("mouse worried", "Fox … I added three, too."), ("bear shy", "So did I."), ("panda shy", "Me, too!")],
            Yard(
                Friend("mouse", -720, Pose.Mouth, 1.5f),
                Bee(-380, Pose.Toes, 1),
                Friend("panda", -20, Pose.Head, 1.05f),
                Desk(400, 420, Pic("kitchen-volcano", 0, -40, 320)),
                Friend("fox", 760, Pose.Head, .95f).Feels(Feeling.Surprised))),
        ([("🌋", "Blub … whoosh!")],
            Yard(
                Friend("owl", -560, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                Friend("grandpa", 640, Pose.Run, 1).Walks(1250, 1.2f),
                Froth(60, 60, 260).Grows(6.5f, .8f, 1.5f),
                Pic("kitchen-volcano", 60, -150, 460))),
        ([("fox effort", "Nobody move! I know how this works!")],
            Yard([
                Friend("fox", -700, Pose.Sweep, 1.2f).Walks(420, .2f),
                .. InRows(30, 10, 150, 110, 0, 260).Select((at, i) => Pic("🧽", at.X, at.Y, 96).Comes(i * .05f)),
                Froth(820, -330, 520).Grows(.2f, .6f, 2),
            ])),
        ([("owl proud", "First prize goes to Fox, for the best cleaning up!")],
            Yard(
                Friend("owl", -420, Pose.Clap, 1.2f).OnFace(Froth(0, 0, 240), -.42f, .9f),
                Friend("fox", 200, Pose.Hold, 1.3f, holds: Prize).Feels(Feeling.Proud),
                Friend("mouse", 640, Pose.Cheer, 1.4f),
                new Confetti()))).Speaks("🌋", with: "bear");

    /// <summary>
    /// First come four pages to look at, then four signs and four questions. The second string of a
    /// question is the key of its right sign and must be spelled as in the sign list. Signs and
    /// questions stand in different orders, so position gives nothing away. The brown ovals behind
    /// Dad are his footprints, which prepare the later remark about wiping one's feet.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Museum, Staging.Signs,
        [
            ("mei", "I'll explain it slowly: the ice melts, and water comes out.",
                Page(Place.Museum,
                    Friend("mei", -520, Pose.Point, 1.25f),
                    Panel("board", 280, 60, 860, 560, Color.White, Pic("🧊", -250, 0, 270), Pic("➡️", 0, 0, 150), Pic("💧", 250, 0, 250)))),
            ("jun", "My model is small. The real rocket is as high as a tower.",
                Page(Place.Museum, Friend("jun", -300, Pose.Hold, 1.25f, holds: "cardboard-rocket"), Pic("🚀", 460, 60, 860))),
            ("pip", "My project asks one question: what's in a feather?",
                Page(Place.Museum, Friend("pip", -460, Pose.Hold, 1.35f, holds: "🔬"), Desk(280, 720, Pic("🪶", 0, 0, 360)))),
            ("dad", "I'm only a visitor. I don't know anything!",
                Page(Place.Museum,
                    Friend("dad", -160, Pose.Hold, 1.25f, holds: "🎟️"),
                    Oval(-420, -350, 150, 50, "#8A5A3C"),
                    Oval(-640, -350, 150, 50, "#8A5A3C"),
                    Oval(160, -350, 150, 50, "#8A5A3C"),
                    Friend("mei", 640, Pose.Point, 1.05f))),
        ],
        [("visitor", Visitor), ("project", Project), ("model", Model), ("explain", Explain)],
        ("Jun's rocket fits into a school bag. What is it?", "model", "Three, two, one … It's still here."),
        ("Grandpa didn't understand it. What must Mei do?", "explain", "Once more, with her hands."),
        ("Dad came to look and to ask. What is he?", "visitor", "Please wipe your feet!"),
        ("Pip worked on it for three weeks.", "project", "And it began with one feather."));

    /// <summary>
    /// A turn has the speaker with mood and pose, the spoken line, and directions for whoever or
    /// whatever else is on stage. The button grows from size 1.4 to 1.7 as the bear is tempted, and
    /// turns into the party popper when his nose touches it. Directions find it by its name, so all
    /// of them take it from the constant.
    /// </summary>
    public Node V3() => Dialogue(
        ("bear surprised", "It says: \"Don't press.\" What is it for?", $"snail, {RedButton} up 40 size 1.4"),
        ("snail", "I'll explain it. It's called \"Can you wait?\"", "bear thinks"),
        ("bear proud sitontheground", "Of course I can. … How long?", "snail"),
        ("snail", "One … minute …", "bear eyes"),
        ("bear effort shoulders", "It's so red and so round!", $"{RedButton} up 30 size 1.7"),
        ($"bear scared nose at {RedButton}", "Click! Oh. That was my nose.", $"{RedButton} becomes 🎉 size 1"),
        ("snail happy", "Bear: eleven seconds. That's the record!", "bear shy"));

    /// <summary>
    /// The table is built by hand because it is wide and stands a little higher than a Desk; its
    /// legs at -360 and 760 are again 40% of 1400 to either side of 200. Press, prize and rocket
    /// have their lower edges near -185 and so rest on it, while the two larger scenes hang above.
    /// Its left end at -500 leaves Jun room at -780. The keys in the questions must match those of
    /// the things.
    /// </summary>
    public Node V4() => Asking.Where(new(Place.Laboratory),
        [
            Friend("jun", -780, Pose.Point, 1),
            Box(200, -195, 1400, 40, 16, "#D9A06B", "#B98552"),
            Box(-360, -290, 40, 170, 8, "#B98552"),
            Box(760, -290, 40, 170, 8, "#B98552"),
        ],
        [
            ("press", Press, -300, -60, 260),
            ("explain", Explain, -130, 220, 340),
            ("first prize", Prize, 60, -60, 240),
            ("model", "cardboard-rocket", 400, -40, 290),
            ("visitor", Visitor, 660, 200, 380),
        ],
        ("It's big and red, and everybody wants to do it.", "press", "Click! Well, who was that?"),
        ("She points and speaks, and now we all understand.", "explain", "Thank you, Mei!"),
        ("The best of all gets it, and it's gold.", "first prize", "Fox drinks lemonade out of his first prize."),
        ("It's a rocket for mice.", "model", "Mouse already has her helmet on."),
        ("She's got a ticket and a hundred questions.", "visitor", "Ask, Grandma, ask!"));

    /// <summary>
    /// Square brackets mark the word that is lost from a sentence, and its capital belongs to it
    /// where it begins the sentence. "First prize" is one gap although it is two words. The opening
    /// speaks of six lost words, so a sentence added or removed changes that line as well.
    /// </summary>
    public Node V5() => FillTheGaps(
        ("Grandma has lost six words between the flowers.",
            Page(Place.Garden, Friend("grandma", -260, Pose.Think, 1.3f), Pic("🌷", 320, -220, 260), Pic("🌼", 560, -230, 220))),
        "Please find them for her!",
        ("My [project] is still a secret.",
            Page(Place.Room, Friend("mouse", -420, Pose.Mouth, 1.9f), Box(300, -110, 700, 480, 60, "#B58CF5", "#8F62DB"), Pic("❔", 300, -90, 260))),
        ("[Explain] it to me like a story.", Page(Place.Library, Friend("grandpa", -360, Pose.Listen, 1.25f), Friend("mei", 340, Pose.Read, 1.3f))),
        ("A [visitor] brought flowers.", Page(Place.LivingRoom, Pic("🚪", 420, 0, 760), Friend("grandma", 0, Pose.Hold, 1.35f, holds: "💐"))),
        ("The [model] is as small as my thumb.", Page(Place.Room, Pic("👍🏻", -260, -60, 640), Pic("cardboard-rocket", 360, -180, 330))),
        ("[Press] gently, it's old.", Page(Place.Museum, Pic("🎹", -200, -120, 760), Friend("panda", 520, Pose.Point, 1.35f))),
        ("[First prize] is a golden spoon.", Page(Place.Party, Pic(Prize, -300, -20, 640), Pic("🥄", 380, 0, 560))));

    /// <summary>
    /// The order of building matters: the part needs the places of the row, the cards need the
    /// click handler of the part, and the panel needs both row and cards. Hence row, part, cards,
    /// panel.
    /// </summary>
    public Node V6()
    {
        // Kept in one constant because it is used both as the shown text and as the spoken clip,
        // which must agree. In the list below it, the pieces of a sentence have to be spelled like
        // the cards, full stop included.
        const string opening = "Radio Owl is at the science fair. Who answers my questions?";
        (string Line, string[] Words)[] asked =
        [
            ("What does Bear's project show?", ["It", "shows", "how", "honey", "is made."]),
            ("And Panda has brown fingers. What about his?", ["It", "shows", "how", "chocolate", "is made."]),
            ("Zarir, how does your machine work?", ["You", "press", "the button", "and", "the bell", "rings."]),
        ];
        // Six places are enough for the longest sentence, Zarir's; the other two fill five.
        var (row, places) = BuiltSentences.Row(6, 20, 1400);
        // descriptionCount must equal the number of opening lines, since the part subtracts it to
        // find its question: section 1 plays problems[0]. Once a sentence is whole and the section
        // has moved on to 2, its words are at answer[2 - 1 - 1], again 0. Problems and answers are
        // both made from asked, which keeps their indexes together. Replies are left empty, so
        // Reply finds none and goes straight to the next question or to the end.
        var part = new C11_L24_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "owl")],
            problems = [.. asked.Select(a => "owl".Asks(a.Line, ""))],
            answer = [.. asked.Select(a => new StringArray { _subText = a.Words })],
            masks = places,
        };
        // Twelve cards serve sixteen words, because "It", "shows", "how" and "is made." occur in
        // two sentences. They lie in alphabetical order, which gives no hint. A new sentence needs
        // a card for any piece not yet here. Taps go to the part's own onBtnClick, which ignores
        // them while isReplying is set.
        var words = BuiltSentences.Cards(
            ["and", "chocolate", "honey", "how", "is made.", "It", "press", "rings.", "shows", "the bell", "the button", "You"],
            -190, part.onBtnClick);
        words.Show();
        // Later holds the panel back while the owl opens the scene. Bear, Panda and Zarir each
        // have their product about 150 to the right, as a hint to the answer. Bee takes no height,
        // so At lifts the bear to the 95 the other two are given directly.
        part.tran_panel = Later(Group("answers", 0, 0, 0, 0,
            Friend("owl", -760, Pose.Hold, .95f, holds: "🎤"),
            Bee(-160, Pose.Wave, .62f).At(-160, 95),
            Friend("panda", 195, Pose.Wave, .62f, 95),
            Friend("zarir", 550, Pose.Wave, .66f, 95),
            Pic("🍯", -10, 170, 130), Pic("🍫", 340, 170, 130), Pic("🔔", 700, 170, 130), row, words));
        // The opening comes before the panel, as section 0 comes before the questions. The panel
        // added here must be the very node stored in tran_panel, or the part would steer one that
        // isn't on the stage.
        return On(Place.SchoolYard,
            Scene(part, Group("opening", 0, 0, 0, 0, Friend("owl", -260, Pose.Hold, 1.35f, holds: "🎤"), Pic("📻", 380, -150, 420)), part.tran_panel));
    }

    /// <summary>
    /// Four visitors' lines are read first, then five questions are answered by typing. The number
    /// of lines decides where the pictures of the questions begin, as the return below shows.
    /// </summary>
    public Node V7()
    {
        (string Who, string Line, Sprite Picture)[] book =
        [
            ("grandma", "I came, I saw, I got wet.", "💦"),
            ("grandpa", "The bell was small, but the machine was great.", "funny-machine"),
            ("mum", "I felt my heart beat. I've still got one!", "🫀"),
            ("panda", "Where can I vote for the ice cream project?", "🍦"),
        ];
        var part = new C11_L24_V7();
        Tell(part, [.. book.Select(b => (b.Who, b.Line))]);
        // The second string is the word to be typed. A pair at the end is a likely wrong word with
        // its own hint: a phone rings too, so "phone" is told that the thing is rounder. The
        // singular "sponge" gets a hint as well, since the answer is "sponges".
        var seen = part.Asks(
            new("Whose project makes \"buzz\" and has an empty jar?",
                "bear",
                Seen(Pic("beehive", -130, 0, 300), Pic("🫙", 150, -20, 260)),
                "Yes! Buzz, says Bear."),
            new("If you press the button, this rings.",
                "bell",
                Seen(Pic(Press, -130, 0, 290), Pic("🎶", 160, 20, 230)),
                "Ping! It's a very small bell.",
                ("phone", "It's rounder, and it says \"ping\".")),
            new("Thirty of them cleaned the yard. They're yellow and wet.",
                "sponges",
                Seen(Pic(Doing("fox", Pose.Sweep), -120, 0, 420), Pic("🧽", 190, -60, 230)),
                "Thirty sponges, and one fox!",
                ("sponge", "One? For all that foam?")),
            new("You can feel it on your wrist. It's your …",
                "pulse",
                Seen(Pic("wrist", 0, 0, 380)),
                "Your pulse! Boom, boom.",
                ("heart", "Nearly! The heart is here. What do your fingers feel?")),
            new("Fox gets the first …", "prize", Seen(Pic(Doing("fox", Pose.Cheer), 0, 0, 400)), "First prize! Bravo, Fox!"));
        // Stored on the part because NextQuestion shows this pane and ExtraQuestion hides it; the
        // same node has to be put into the scene.
        part.inputpane = part.Pane();
        // NextQuestion finds a picture as child contentList.Length + questionNum. With four pages
        // the children 0 to 3 are the book, 4 to 8 the questions, and the pane is 9. Anything put
        // in before the questions would shift that count, so further pieces belong at the end.
        // Only the first page is visible at the start.
        return On(Place.Museum, Scene(part,
        [
            .. book.Select((b, i) => i == 0 ? Entry(b) : Later(Entry(b))),
            .. seen.Select(s => Later(s.With(Friend("grandpa", -745, Pose.Point, .95f)))),
            part.inputpane,
        ]));

        // Puts the pictures of a question into one group, so that they can be moved and scaled as
        // a whole. ExtraQuestion enlarges a single child of the section when the word is written.
        static Node Seen(params IEnumerable<Node> things) => Group("things", 0, 0, 0, 0, things);

        // An open book, in which everybody writes a line.
        static Node Entry((string Who, string Line, Sprite Picture) entry) => Group("page", 0, 0, World.Width, World.Height,
            Box(240, 60, 1280, 700, 40, "#8A5A3C", "#6B4428"),
            Box(-70, 70, 600, 640, 20, "#FFFDF2", "#F6E8C6"),
            Box(550, 70, 600, 640, 20, "#FFFDF2", "#F6E8C6"),
            Pic(entry.Picture, -70, 70, 420, new Springy()),
            Text(entry.Line, 68, 550, 90, 520, 460, weight: 700),
            Friend(entry.Who, -740, Pose.Write, .95f));
    }

    /// <summary>
    /// One page for each of the eight sung lines. Night pages pass a Backdrop with its mood where
    /// the others pass just the place. Moves takes the point to arrive at, so the bee flies from
    /// -620 to 400, close to the hive at 520. On the last page six friends stand 312 apart, from
    /// -780 to 780, cheering and dancing by turns; with another number of friends that step must
    /// change to keep the row centred.
    /// </summary>
    public Node V8() => Song("mei,jun",
        ("Why is the sky so high and blue?",
            Page(Place.Hills,
                Friend("mei", -420, Pose.PointUp, 1.25f),
                Friend("jun", 120, Pose.PointUp, 1.2f),
                Friend("pip", 600, Pose.PointUp, 1.2f))),
        ("Ask me, and I'll look with you!",
            Page(
                new Backdrop(Place.Hills, Mood.Night),
                Friend("jun", -360, Pose.UseATelescope, 1.3f),
                Friend("mei", 360, Pose.UseATelescope, 1.25f))),
        ("How does a bee find home at night?",
            Page(
                new Backdrop(Place.Garden, Mood.Night),
                Pic("beehive", 520, 60, 420),
                Pic("🐝", -620, 260, 170).Moves(400, 80, .4f, 3),
                Friend("bear", -360, Pose.Dance, 1.2f),
                Friend("mei", 100, Pose.Dance, 1.1f))),
        ("What makes a bulb so warm and bright?",
            Page(
                new Backdrop(Place.Laboratory, Mood.Night),
                Pic("💡", 60, 80, 560),
                Friend("jun", -560, Pose.Dance, 1.2f),
                Friend("owl", 640, Pose.Dance, 1.2f))),
        ("Drop it, shake it, look inside,",
            Page(Place.LivingRoom,
                Friend("fox", -520, Pose.Dance, 1.2f),
                Pic("🎁", 0, -120, 420).Turns(14, .4f, .3f).Turns(-14, .8f, .3f).Turns(14, 1.2f, .3f),
                Friend("mei", 520, Pose.Jump, 1.2f))),
        ("open your eyes and open them wide!",
            Page(Place.Forest, Friend("owl", -520, Pose.Eyes, 1.25f), Friend("jun", 0, Pose.Eyes, 1.2f), Friend("mouse", 520, Pose.Eyes, 1.7f))),
        ("If you don't know, don't be shy:",
            Page(Place.Classroom,
                Friend("panda", -480, Pose.PointUp, 1.15f),
                Friend("mei", 60, Pose.PointUp, 1.2f),
                Friend("rabbit", 560, Pose.PointUp, 1.2f))),
        ("clever people ask us why!",
            Page(Place.SchoolYard,
            [
                new Confetti(),
                .. new[] { "fox", "mei", "bear", "jun", "panda", "pip" }.Select((who, i) => Friend(who,
                    -780 + i * 312, i % 2 == 0 ? Pose.Cheer : Pose.Dance, .95f)),
            ])));

    /// <summary>
    /// Eight cards meet ten questions: "honey" and "model" are each the answer twice, so a card
    /// can't be used up by its first right answer. Bell and honey are added to the six words of V5,
    /// and every key in the questions must be found among the cards.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Theatre, Grows.Rocket,
        [
            ("project", Project),
            ("explain", Explain),
            ("visitor", Visitor),
            ("model", "cardboard-rocket"),
            ("press", Press),
            ("first prize", Prize),
            ("bell", "🔔"),
            ("honey", "🍯"),
        ],
        ("My project shows how it's made. Buzz!", "honey"),
        ("If you press the button, what rings?", "bell"),
        ("Three weeks, one question, one table. What is it?", "project"),
        ("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain"),
        ("It looks like a rocket, but it's made of cardboard.", "model"),
        ("It says: \"Don't!\" But Bear's nose did it.", "press"),
        ("Fox got it, because the yard was so clean.", "first prize"),
        ("He comes, looks, asks, and goes home with foam on his hat.", "visitor"),
        ("Grandma wants to taste Bear's project. What's it about?", "honey"),
        ("It isn't the real one. It's small, and it fits into a bag.", "model")).Ends("fox", "What happens if we press this? Let's try it!");
}
