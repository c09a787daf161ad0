/*
 * Builds the page where six friends tell about their sports and then six questions are answered by
 * tapping a picture word. Three lists carry V2: the pages that are told, the questions with their
 * pictures, and the pages that come alive after a right answer. The second and third are matched
 * by position, while questions and buttons are matched by the answer's word. The small methods
 * above V2 draw pieces such as a shot arrow, a kicked ball or a numbered shell, and hold no state,
 * so each call gives new nodes.
 */
namespace Kestova.Camps;

// Everybody plays, and Snail comes past: she is still running the first race.
public sealed partial class C12_L17
{
    // With her number, somewhere on her way.
    static Node Snail(float x, float y = -330, float size = 260) => Pic("🐌", x, y, size).Moves(x - 40, y, .1f, 4);

    /// <summary>
    /// The medal is placed by fractions of the snail's size, so it stays on her at any scale.
    /// Champion(200, -90, 800) puts it at x 200 - 128 = 72 and y -90 - 208 = -298, 216 wide. It
    /// comes second in AsOne and so lies on top of her.
    /// </summary>
    static Node Champion(float x, float y, float size) => AsOne(Pic("🐌", x, y, size), Pic(Medal, x - size * .16f, y - size * .26f, size * .27f));

    /// <summary>All of Fox that looks out.</summary>
    static Node Tail => AsOne(Stroke("M 0 0 Q 190 10 210 -150", 100, "#F58A3C", "#DB6A22"), Oval(210, 160, 110, 130, Color.White));

    /// <summary>A round number, as it sticks on a shell.</summary>
    static Node Number(string number, float x, float y, float size = 190) => AsOne(
        Oval(0, 0, size, size * .94f, Color.White, "#DCE4F5"), Text(number, size * .68f, 0, 0, size, weight: 800)).At(x, y).Turned(-7);

    // Black and white, across the lanes.
    static Node FinishingLine(float x) => AsOne([Box(x, -390, 132, 420, 4, Color.White), .. Enumerable.Range(0, 12).Where(i => (i / 2 + i) % 2 == 0).Select(i => Box(x - 33 + i % 2 * 66, -215 - i / 2 * 70, 66, 70, 0, "#2B3048"))]);

    /// <summary>An arrow flies to the right, and its point arrives there.</summary>
    static Node Flies(float x, float y, float length, float to) => Pic(Arrow, x, y, length * .76f).Turned(-45).Moves(to - length * .28f, y, .3f, .4f);

    /// <summary>The ball flies as far as there.</summary>
    static Node Kicks(string who, float x, float size, float y, float toX, float toY, float ball = 230) => AsOne(
        Friend(who, x, Pose.Kick, size, y, "empty hands"), Pic("⚽", x + 180 * size, y + ball * .45f, ball).Moves(toX, toY, .3f, .5f));

    /// <summary>
    /// The three local arrays below must keep their order: asked[i] belongs with played[i]. A
    /// question that is moved without its page would get another question's reward.
    /// </summary>
    public Node V2()
    {
        (string Who, string Line, Node Page)[] six =
        [
            ("zarir", "I do archery. You need a bow, and good eyes.",
                View(Place.Hills, Mood.Day, 1.3f, Archer("zarir", -500, 1.4f, -400), Aim(420, 60, 660))),
            ("🐮", "I skate. Please don't ask me to stop.",
                View(Place.Snow, Mood.Day, 1.5f, Friend("🐮", -500, Pose.Skate, 1.35f, -400).Moves(330, -400, .2f, 2.6f), Pic("⛄", 700, -130, 560))),
            ("fox", "I play soccer. In Britain it's called football.",
                View(Place.Beach, Mood.Day, 1.3f, Pic("🥅", 560, -90, 760), Kicks("fox", -460, 1.35f, -400, 560, -60))),
            ("mei", "I'm an athlete. I run a hundred metres and then I sit down.",
                Track(Mood.Day, Pic("bench", 60, -200, 760), Friend("mei", 60, Pose.Sit, 1.35f, -400).Feels(Feeling.Tired), Pic("💨", 420, 90, 230).Mirrored().Comes(.3f))),
            ("owl", "I'm the judge. I look strict and eat biscuits.",
                View(Place.SchoolYard, Mood.Day, 1.6f, Friend("owl", -360, Pose.Eat, 1.6f, -430, "🍪"), Table(430, -410, 800, 270, "#E0566B"), Pic("whistle", 300, -10, 330), Pic("🍪", 640, -60, 220))),
            ("🐌 happy", "I take part. That's my sport.",
                Track(Mood.Evening, Snail(60, -60, 860), Friend("rabbit", 760, Pose.Cheer, .95f, -400))),
        ];
        // These words name the buttons, and their order settles place and colour. The answers in
        // asked are the same six words in another order, so spelling counts here and position
        // doesn't.
        string[] things = ["bow", "skates", "ball", "flag", "shoes", "number"];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Cow wants to dance on the ice. What does she need?", "skates", Page(Place.Snow, Oval(0, -330, 1500, 240, "#D8F5FF", "#8FD3F5"), Friend("🐮", -160, Pose.Dance, 1.3f).Wears(Clothes.Barefoot), Snail(600, -230, 360))),
            ("Zarir has an arrow. What else does he need?", "bow", Page(Place.Garden, Friend("zarir", -260, Pose.Shrug, 1.35f), Pic(Arrow, 330, -60, 560).Turned(40), Snail(760, -270))),
            ("Fox has got nothing to kick. What does he need?", "ball", Page(Place.Park, Friend("fox", -480, Pose.Head, 1.3f), Oval(330, -300, 860, 220, "#7CCBF5", "#4FA3E0"), Pic("🐸", 330, -150, 340))),
            ("Mei's toes are cold. What does she need?", "shoes",
                Page(Place.Snow, Friend("mei", -160, Pose.SitOnTheGround, 1.7f).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles(), Pic("❄️", 240, 130, 230),
                    Friend("fox", 520, Pose.Run, 1.1f), Snail(800, -270, 220))),
            ("<by=fox>The race is nearly over! What's Owl going to wave?", "flag", Track(Mood.Day, FinishingLine(560), Friend("owl", -700, Pose.Cheer, 1.2f), Friend("jun", -240, Pose.Run, 1.1f).FacingRight(), Friend("rabbit", 230, Pose.Run, 1.15f).FacingRight())),
            ("Everybody has one on except Snail. What does she need?", "number", Page(Place.Garden, Pic("🐢", -560, -170, 500), Number("2", -510, -110), Pic("🐌", 20, -90, 640), Pic("🐞", 600, -190, 420), Number("3", 610, -130, 170))),
        ];
        // Taken by the button's index, one for each thing. A seventh thing needs a seventh colour,
        // or colours[i] throws.
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        // One book serves the whole page: it frames the picture of each question here and also
        // gives the paper they lie with.
        var book = new SentenceBook(-50);
        // Zip pairs each word with a place and silently drops a word that has none. The result
        // must be an array and not a lazy query, because the same button nodes get their rewards,
        // go into the part and stand in the scene; a query would build new ones each time it is
        // read.
        Node[] buttons = [.. things.Zip(InRows(6, 3, 600, 140, 0, -205)).Select((b, i) => AnswerButton(b.First, b.Second.X, b.Second.Y, 560, 124, colours[i]))];
        // In the order of asked, not of things: the skating page comes first because Cow's
        // question does. The page that stands last is treated differently below, so a new one
        // added at the end takes over that role.
        Node[] played =
        [
            View(Place.Snow, Mood.Day, 1.5f, Friend("🐮", -60, Pose.Skate, 1.4f, -400).Moves(-260, -400, .1f, 2), Pic("🐌", 430, -230, 360).Moves(330, -230, .1f, 2), Stroke("M 0 0 Q 130 50 270 10", 12, "#C98E5C").At(-80, -160)),
            View(Place.Garden, Mood.Evening, 1.4f, Pic("🌳", 430, 110, 1060), Pic("🍎", 330, 240, 190), Pic("🍎", 620, 200, 190),
                HasShot("zarir", -480, 1.4f, -400), Flies(-200, 120, 400, 430), Pic("🍎", 480, 120, 230).Moves(480, -300, .7f, .4f), Snail(180, -300, 270)),
            // The frog brings it back.
            View(Place.Park, Mood.Evening, 1.6f, Oval(330, -300, 1300, 420, "#7CCBF5", "#4FA3E0"), AsOne(Pic("⚽", 0, -200, 400), Pic("🐸", 0, 110, 330)).At(560, 0).Moves(230, 0, .2f, 1.8f), Friend("fox", -600, Pose.Cheer, 1.35f, -400)),
            View(Place.Snow, Mood.Evening, 1.8f, Friend("mei", -60, Pose.SitOnTheGround, 2, -430).Feels(Feeling.Happy), Pic("💛", 560, 200, 260).Comes(.3f)),
            Track(Mood.Day, FinishingLine(-60), Friend("owl", -520, Pose.Hold, 1.4f, -400, "🚩"), Friend("rabbit", 330, Pose.Cheer, 1.3f, -400), Friend("jun", 730, Pose.Knees, 1.1f, -400).Feels(Feeling.Tired), new Confetti()),
            View(Place.Garden, Mood.Evening, 1.3f, Pic("🐢", -690, -190, 460), Number("2", -645, -135, 170), AsOne(Pic("🐌", 0, -60, 800), Number("1", 127, 20, 210)).Moves(-60, 0, .2f, 2), Pic("🐞", 730, -200, 400), Number("3", 740, -140, 160), AsOne(new Confetti())),
        ];
        // Hangs each page on the button that answers its question. First throws if no button has
        // the answer's name, so a misspelt answer shows up as soon as the page is built. Stays is
        // true just for the page of Snail's number, the last in played; with the other five it is
        // false.
        foreach (var (a, page) in asked.Zip(played)) buttons.First(button => button.Name == a.Answer)["right"].Add(new ComesAlive { Does = page, Stays = page == played[^1] });
        // Texts and clips come from the same six entries, so sectionText[i] and sectionClip[i]
        // belong together. In the same way items[i] describes itemObjs[i], and its identifier is
        // the button's name, the word that a problem gives as its answer.
        var part = new C12_L17_V2
        {
            sectionText = [.. six.Select(s => s.Line)],
            sectionClip = [.. six.Select(s => Spoken(s.Line, s.Who))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            itemObjs = buttons,
            items = [.. buttons.Select(b => new TapItem { _identifier = b.Name })],
        };
        // Later pieces lie over earlier ones, so the order matters: the told pages, then the panel
        // with the question pictures, the paper, the buttons and at last the pages that come
        // alive. In both lists of pictures the first is left bare and the rest are wrapped in
        // Later. The played pages must be the same objects that ComesAlive holds, so they are
        // wrapped here and not built again.
        return On(Place.Park, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
                [Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? book.Picture(a.Seen) : Later(book.Picture(a.Seen)))]), book.Paper(),
                    FewAtOnce.Of(buttons, atOnce: 6), .. buttons, WithEachQuestion(played.Select(page => AsOne(Later(page))))])),
        ]));
    }
}
