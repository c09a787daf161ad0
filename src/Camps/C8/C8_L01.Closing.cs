/*
 * Builds an exercise in which ten half sentences are finished: somebody is seen in fog with
 * something, and the last word of the sentence is dragged into its gap from a bank of cards. V8
 * draws each scene twice from one function, once in the fog and once in its place, and holds the
 * second back as "right". The part, its cards and its gap have to be complete before the scene at
 * the end is put together, because that takes them from the part.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Somebody is seen with something, nobody knows where. As soon as the sentence is whole, the place is there.
public sealed partial class C8_L01
{
    // The place can only be guessed.
    static IEnumerable<Node> Fog() => [Box(0, 0, 2000, 1200, 0, "#EDF2FAD0", "#FFFFFFB0"), .. new[] { (-760f, -330f), (-260, -430), (260, -410), (760, -330), (-820, 300) }.Select(at => Pic("☁️", at.Item1, at.Item2, 620).Floating())];

    /// <summary>
    /// Seen is a function because both pages of a question need figures of their own: each call
    /// makes new nodes. The two may differ: Grandpa's train waits at x 190 in the fog, but at the
    /// station it rolls there from 900. In the page the fog comes before the figures, so it covers
    /// the backdrop and not them.
    /// </summary>
    public Node V8()
    {
        // How they are seen on paper, and how in the place.
        (Func<bool, IEnumerable<IPiece?>> Seen, Backdrop Where, string Line, string Before, string Answer)[] asked =
        [
            (there => [Pic("🐬", 190, 20, 680), .. there ? Hall() : [], Friend("jun", -300, there ? Pose.Cheer : Pose.Wave, 1.1f).FacingRight()], new(Place.UnderSea), "Jun and a dolphin, nose to nose.", "He was at the", "aquarium"),
            (there => [there ? Crowd() : null, Friend("bear", -470, there ? Pose.Shout : Pose.Shoulders, 1.08f).PutsOn("🧣").Feels(there ? Feeling.Happy : Feeling.Sad), Pic("🚩", 160, -120, 480).Wobbles(10, .2f)], new(Place.Park), "Bear has a red flag and no voice.", "He was at the", "stadium"),
            (there => [Friend("mouse", -320, there ? Pose.Read : Pose.Shrug, 1.35f, wears: there ? null : "📖"), Pic("📚", 230, -150, 480)], new(Place.Library), "Mouse has a book on her head.", "She was at the", "library"),
            (there => [there ? Pic("🐄", 260, -60, 640) : null, there ? null : Oval(200, -320, 640, 110, "#9A6845", "#7A4E32"), there ? null : Pic("rubber-boots", 200, -130, 480), Friend("rabbit", -420, there ? Pose.Dance : Pose.Shrug, 1.05f)], new(Place.Farm), "Rabbit's boots are in the mud.", "She was in the", "countryside"),
            (there => [there ? Pic("🚂", 900, -60, 640).Moves(190, -60, 0, 1.2f) : Pic("🚂", 190, -60, 640), Friend("grandpa", -520, Pose.Wave, 1.12f)], new(Place.Station), "Grandpa waves to a train.", "He was at the", "station"),
            (there => [Friend("mum", -380, there ? Pose.Laugh : Pose.Shrug, .8f).OnFace(Pic(Dyed("🥚", "#FFF0D8"), 0, 0, 0), -.68f, .55f), Pic("🐟", 200, 20, 520).Floating().Wobbles(12, .3f), Pic("🧺", 200, -200, 420)], new(Place.Market), "Mum has an egg and a very big fish.", "She was at the", "market"),
            (there => [.. there ? Screen() : [], Friend("zarir", -100, there ? Pose.Laugh : Pose.Shrug, there ? 1.08f : .95f, wears: there ? null : "🍿"), Pic("🍿", -560, -180, 400), Pic("🍿", 360, -180, 400)], new(Place.Theatre), "Zarir has popcorn on his head.", "He was at the", "cinema"),
            (there =>
            [
                Pic("🛝", 0, -90, 680),
                Friend("grandma", there ? 250 : -80, Pose.SitOnTheGround, .62f, there ? -300 : -20, wears: there ? null : "👒").FacingRight().Feels(Feeling.Laughs).Floating(),
                there ? Pic("👒", -520, -290, 240) : null,
            ], new(Place.Playground), "Grandma comes down the slide.", "She was at the", "playground"),
            (there => [Friend("owl", -440, there ? Pose.Head : Pose.Think, 1.25f), there ? Pic("🏺", 200, -60, 640).Turns(-24, .2f, .5f).Turns(0, 1, .5f) : Pic("🏺", 200, -60, 640)], new(Place.Museum), "Owl and a very old vase.", "She was at the", "museum"),
            (there => [Pic("🛏️", -60, -90, 860), Friend("snail", 60, Pose.Stand, .95f, -190).Feels(Feeling.Asleep), Pic("💤", 330, 230, 220).Comes(.4f)], new(Place.Bedroom, Mood.Night), "Snail was in bed all day.", "She was at", "home"),
        ];
        // These go with the order of the questions: the first five answers are the words of the
        // first bank, the last five those of the second. Whoever moves a question across the
        // middle has to move its word, too.
        string[][] banks =
        [
            ["library", "countryside", "aquarium", "station", "stadium"],
            ["museum", "market", "home", "cinema", "playground"],
        ];
        string[] words = [.. banks.SelectMany(b => b)];
        // Cards and their data come from the same list, so the same number means the same word in
        // both. An answer names the word and then the place for it, as in "aquarium,gap". The
        // longest word, "countryside", has the 11 letters that DragCard is told.
        var part = new C8_L01_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })],
            dragItemList = [.. words.Select(w => DragCard(w, 370, 122, longest: 11))],
        };
        // Each card finds its question by the answer. First throws if a word in the banks answers
        // none.
        foreach (var (card, a) in part.dragItems.Select(card => (card, asked.First(a => a.Answer == card._identifier))))
        {
            card._rightdescription = $"{a.Before} {a.Answer}.";
            // Spoken from the sentence that was just put together, "He was at the aquarium.", so
            // the line above has to come first.
            card._rightaudio = Spoken(card._rightdescription);
        }
        // The height that paper, half sentence, gap and written word share. Across, the half
        // sentence reaches from -520 to -100, where the gap begins, and the gap ends at 300; the
        // paper under both goes from -530 to 330.
        const float line = 452;
        PlacesFor(part, Gap("gap", 400, 100).At(100, line));
        // One hidden word for each answer, right where the gap is. The same node is used twice
        // below: it stands beside its half sentence, and the "right" page gets it as what
        // ComesAlive does. Made anew in either place, it would be another node. A word that is in
        // the banks twice would make ToDictionary throw.
        var written = words.ToDictionary(w => w, w => Later(Text(w, 58, 100, line, 390, color: Color.Green.Darker(.3f), weight: 800)));
        // Five cards in a column, from 284 down to -284 around the middle of the bank. Steps of
        // 142 leave 20 between cards that are 122 high.
        Node Bank(string name, int first) => Group(name, 745, 40, 0, 0, part.dragItemList.Skip(first).Take(5).Select((card, i) => Home(card, 0, (2 - i) * 142)));
        return WithCounter(On(Place.Paper, Scene(part,
            Group("QuizPanel", 0, 0, World.Width, World.Height, asked.Select(a => Later(new Node("question")
            {
                With = { Page(new Backdrop(a.Where.Place, a.Where.Mood), [.. Fog(), .. a.Seen(false)]), Later("right", Page(a.Where, a.Seen(true)).With(new ComesAlive { Does = written[a.Answer] })) },
            }.Fill()))),
            Panel("paper", -100, line, 860, 116, "#FFFDF5"),
            part.slotItemList[0],
            WithEachQuestion(asked.Select(a => AsOne(Text(a.Before, 58, -310, line, 420, weight: 800), written[a.Answer]))),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)))), part,
            Page(new Backdrop(Place.Street, Mood.Evening), Friend("bear", -620, Pose.Laugh, 1.1f), Friend("panda", -200, Pose.Cheer, 1.1f), Friend("fox", 240, Pose.Hold, 1.1f, holds: Tickets), Friend("pip", 660, Pose.Jump, 1.1f)))
            .Ends("fox", "Tomorrow I'll wait for you. I promise!");
    }
}
