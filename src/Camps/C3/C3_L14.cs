/*
 * Builds V1 and V2 of a hide-and-seek lesson, along with its cover, words and phrases. V1 traces
 * the letter u over pairs of views. V2 first tells who hides where and then asks about seven of
 * the hiders, and it ties spoken lines, pages and answers together by position alone, so a line
 * can only be added or moved along with its page. Some pictures go by a plain text name, and a
 * module initializer registers those names with Sprite.
 */
namespace Kestova.Camps;

/// <summary>Fox finds everybody but Pip, and she is very near.</summary>
public sealed partial class C3_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hide and seek", "🙈");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Garden,
        Place.Forest,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Meadow,
        Place.Bedroom,
    ];

    public override string[] Hosts => ["rabbit", "fox", "fox", "fox", "fox", "owl", "owl", "fox"];

    /// <summary>
    /// The second text is a picture: an emoji, or a name that PaintUpAndUnder registers. "under an
    /// umbrella" is typed out both here and there, so the two must be changed together.
    /// </summary>
    public override Word[] Words =>
    [
        new("hide", "🙈"),
        new("find", "🔍"),
        new("under", "under an umbrella"),
        new("behind", BehindARock),
        new("here", "📍"),
        new("ready", "✅"),
    ];

    public override Phrase[] Phrases => [("Where is Panda?", "🐼"), ("Under the bed.", "🛏️"), ("I can see you!", "👀"), ("Ready or not, here I come!", "doing/mei/Run")];

    /// <summary>
    /// Bare strings stand beside a (text, picture) pair, which works because Phrase converts
    /// implicitly from both.
    /// </summary>
    public override Phrase[] Tale => ["Fox counts to ten and finds everybody but Pip.", "He looks under everything.", ("Pip sits on Fox's hat!", "hide")];

    /// <summary>
    /// Three letter cards, then three pairs of views. Both views of a pair share place, mood, zoom
    /// 1.35 and shift (-150, 70), so only the figures change between them; alter one view's framing
    /// and the scene jumps.
    /// </summary>
    public Node V1() => Tracing(
        ("u", new("umbrella", "☂️", "u, u, umbrella!", "")),
        ("u", Taught("under", "u, u, under the umbrella!")),
        ("U", new("up", "up on a balloon", "u, u, up!", "")))
        .In(
            // Mouse is too hot.
            (View(Place.Beach, 1.35f, -150, 70, Friend("mouse", 650, Pose.Shoulders, .8f, -430).Feels(Feeling.Tired), Pic("☀️", 650, 330, 300)),
                View(Place.Beach, 1.35f, -150, 70, Friend("mouse", 650, Pose.SitOnTheGround, .8f, -400).Feels(Feeling.Happy))),
            (View(Place.Meadow, Mood.Rain, 1.35f, -150, 70, Friend("bear", 650, Pose.Shoulders, .95f, -430).Feels(Feeling.Sad)), View(Place.Meadow, Mood.Rain, 1.35f, -150, 70, Pic("🪨", 660, -290, 540))),
            (View(Place.Beach, Mood.Evening, 1.35f, -150, 70, Friend("pip", 650, Pose.Hold, .9f, -430, "🎈")), View(Place.Beach, Mood.Evening, 1.35f, -150, 70, Friend("mouse", 650, Pose.PointUp, .7f, -430).Feels(Feeling.Surprised))));

    // Each place is seen from close by, and then three of them at a time.
    public Node V2()
    {
        // Shown and spoken from the same string, as the opening lines are, so text and voice can't
        // drift apart.
        const string now = "Now you! Find them all. Tap the right place.";
        string[] opening = ["Let's play hide and seek!", "Everybody has a hiding place. Look!"];
        // The sixth question is about the one who isn't there yet.
        string[] asked = ["panda", "mouse", "rabbit", "cat", "bear", "pip", "snail"];
        var part = new C3_L14_V2
        {
            introSectionCount = 9,
            answerList = asked,
            initStrs = opening,
            initAudios = Spoken(opening),
            clickguide = now,
            clickAudio = Spoken(now),
            rightAudio = "fx:right",
        };
        // Line n belongs to page n below: ten lines that tell, then seven that ask, seventeen of
        // each.
        Tell(part,
            "Bear is behind the tree.",
            "Mouse is in the boot.",
            "Rabbit is behind the stone.",
            "Panda is under the umbrella.",
            "Owl is on the tent.",
            "Frog is under the chair.",
            "The cat is in the basket.",
            "Snail is under the mushroom.",
            "The duck is in the bucket.",
            "And where is Pip? Here! She is on my hat!",
            "Who is under the umbrella?",
            "Who is in the boot?",
            "Who is behind the stone?",
            "Who is in the basket?",
            "Who is behind the tree?",
            "Who is on my hat?",
            "Who is under the mushroom?");
        // The sitting and the cheering Pip share x 560, size .55 and height 165, so she changes
        // pose without leaving the spot.
        Node OnTheHat() => Playing("pip", 560, 250, 330, 330, Friend("pip", 560, Pose.SitOnTheGround, .55f, 165).Floating(), Friend("pip", 560, Pose.Cheer, .55f, 165).Floating()).Stays();
        // Pip's height of 165 in OnTheHat is set for this Fox at x 560, size .95 and feet at -430.
        // Move or resize him and she is no longer on the hat.
        static Node Counts() => Friend("fox", 560, Pose.Eyes, .95f, -430, wears: "🎩");
        // On each of the seven asking pages the thing asked about turns up twice, with a different
        // word of place. For "Who is under the umbrella?" Panda is under one and the duck is on
        // another, so knowing "umbrella" isn't enough. Keep such a pair when changing a page.
        Node[] pages =
        [
            Seeks(Place.Meadow, Mood.Day, 1.4f, 0, Hider("bear", "behind", "🌳", -330, 900, aside: -.06f), Friend("fox", 600, Pose.Eyes, 1.1f, -430, wears: "🎩")),
            Seeks(Place.Garden, Mood.Day, 1.6f, 200, Hider("mouse", "in", "👢", 0, 760, aside: -.13f)),
            Seeks(Place.Hills, Mood.Day, 1.5f, 0, Hider("rabbit", "behind", "🪨", -60, 760)),
            Seeks(Place.Beach, Mood.Day, 1.5f, -100, Hider("panda", "under", "☂️", 0, 940)),
            Seeks(Place.CampSite, Mood.Day, 1.4f, 0, Hider("owl", "on", "⛺", 0, 720)),
            Seeks(Place.Garden, Mood.Evening, 1.6f, 100, Hider("frog", "under", "🪑", 0, 880, "🐸")),
            Seeks(Place.Park, Mood.Day, 1.5f, 0, Hider("cat", "in", "🧺", 0, 680, "🐈")),
            Seeks(Place.Forest, Mood.Day, 1.6f, -200, Hider("snail", "under", "🍄", 0, 880, "🐌")),
            Seeks(Place.Farm, Mood.Day, 1.5f, 0, Hider("duck", "in", "🪣", 0, 640, "🦆")),
            Seeks(Place.Meadow, Mood.Evening, 1.5f, 0, Friend("bear", -500, Pose.Shrug, 1.2f, -430), Friend("fox", 330, Pose.Eyes, 1.1f, -430, wears: "🎩"), Friend("pip", 330, Pose.Cheer, .5f, 260).Floating()),
            Seeks(Place.Beach, Mood.Day, 1.4f, 0, Hider("panda", "under", "☂️", -60, 720), Hider("mouse", "in", "👢", -640, 480, aside: -.13f), Hider("duck", "on", "☂️", 620, 480, "🦆")),
            Seeks(Place.Garden, Mood.Day, 1.4f, 0, Hider("frog", "behind", "👢", -660, 520, "🐸"), Hider("mouse", "in", "👢", 0, 620, aside: -.13f), Hider("cat", "in", "🧺", 610, 480, "🐈")),
            Seeks(Place.Hills, Mood.Day, 1.4f, 0, Hider("owl", "on", "🪨", -600, 480), Hider("rabbit", "behind", "🪨", 0, 600), Hider("snail", "under", "🍄", 660, 480, "🐌")),
            Seeks(Place.Park, Mood.Evening, 1.4f, 0, Hider("cat", "in", "🧺", -580, 560, "🐈"), Hider("rabbit", "behind", "🧺", 0, 480), Hider("panda", "under", "☂️", 640, 560)),
            Seeks(Place.Forest, Mood.Day, 1.3f, 0, Hider("snail", "under", "🍄", -640, 480, "🐌"), Hider("bear", "behind", "🌳", -80, 700, aside: -.06f), InATree("owl", 640, 700)),
            Seeks(Place.Meadow, Mood.Evening, 1.4f, 0, Hider("rabbit", "behind", "🪨", -620, 480), Hider("panda", "behind", "🎩", -80, 430), Counts(), OnTheHat()),
            Seeks(Place.Forest, Mood.Evening, 1.4f, 0, Hider("mouse", "on", "🍄", -620, 480), Hider("duck", "in", "🪣", -20, 450, "🦆"), Hider("snail", "under", "🍄", 590, 620, "🐌")),
        ];
        // Takes the last seven of the seventeen pages, indexes 10 to 16, and pairs them with the
        // answers in order: page 10 with "panda", page 16 with "snail". A page added at the end
        // would shift every pair. The answer is the same text as the hider's name on the page.
        Deal(pages[^asked.Length..].Zip(asked, (page, answer) => new QuestionPage("", answer, page)));
        // Goes through all pages, the telling ones too. A child without a "wrong" node gets no
        // handler and can stand on a page as mere scenery.
        foreach (var spot in pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)) spot.Calls(part.buttonCallBack);
        // The part looks for its sections among its first children, and there is nothing to light up in them.
        return On(Place.Meadow, Scene(part, [.. pages.Select(_ => AsOne()), new Node("pages") { With = { new PagesOfLines(), pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill()]));
    }

    /// <summary>
    /// Used both by the word list and by the painter, so the name asked for is the name painted.
    /// </summary>
    const string BehindARock = "mouse behind a rock";

    [ModuleInitializer]
    internal static void PaintUpAndUnder()
    {
        // There is room for one more.
        Sprite.Paint("under an umbrella", 512, () => Group("", 0, 0, 500, 500,
            Pic("☂️", 20, 105, 490),
            Friend("bear", 10, Pose.Stand, .55f, -245),
            Friend("mouse", -140, Pose.Stand, .45f, -245),
            Friend("🐤", 150, Pose.Stand, .42f, -245)));
        // Mouse is listed before the rock because later pieces are drawn over earlier ones;
        // swapped, she would stand in front of it.
        Sprite.Paint(BehindARock, () => [Friend("mouse", 20, Pose.Eyes, .8f, -150), Pic("🪨", -20, -130, 400)]);
        // What the river shows of them.
        Sprite.Paint("seeker", 768, () => Group("", 0, 0, 500, 500, Fox(0, Pose.Stand, .6f, -245)));
        // The picture V1 names for "up". The balloon's centre is at 110 and Pip's at -110, so she
        // hangs below it.
        Sprite.Paint("up on a balloon", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", 20, 110, 280),
            Pic(Doing("pip", Pose.Cheer), 10, -110, 270)));
        // They stand flat on any floor, and whoever is in the open one stands behind it.
        Sprite.Paint("closed box", 512, canvas =>
        {
            // The lid widens from 344 at the back to 452 at the front and ends at 170, two units
            // below the top of the front at 168, so no gap shows between them.
            Drawn.Fill(canvas, "M 30 170 L 84 96 H 428 L 482 170 Z", "#F7D3A2", "#E6B67E");
            Drawn.Fill(canvas, "M 30 168 H 482 V 462 Q 482 476 468 476 H 44 Q 30 476 30 462 Z", "#E3AF76", "#C98B50");
            // The tape runs from 96 to 250, across the lid and down the front, so it has to be
            // painted after both.
            Drawn.Fill(canvas, "M 230 96 H 282 L 288 170 V 250 H 224 V 170 Z", "#B9834E", "#A06C3C");
        });
        Sprite.Paint("box front", 512, canvas =>
        {
            // The two flaps mirror each other around the middle of 512: 40 and 472, 74 and 438.
            // They reach down to 250, four units past the front's top edge at 246, which is
            // painted over them.
            Drawn.Fill(canvas, "M 40 250 L 74 186 L 22 166 L 2 232 Z", "#F3CB98", "#E0AC72");
            Drawn.Fill(canvas, "M 472 250 L 438 186 L 490 166 L 510 232 Z", "#E6B57D", "#CF9559");
            // Ends at 476 like the closed box, so the floor line stays put when one picture gives
            // way to the other.
            Drawn.Fill(canvas, "M 36 246 H 476 V 462 Q 476 476 462 476 H 50 Q 36 476 36 462 Z", "#E3AF76", "#C98B50");
            Drawn.Fill(canvas, "M 36 246 H 476 L 490 316 H 22 Z", "#F7D3A2", "#E6B67E");
        });
    }
}
