/*
 * Builds three scenes about adverbs: V7 has word cards to drag into a picture, V8 asks which
 * performer does a deed, and V9 has gaps in sentences to type into. V7 and V8 keep their questions
 * in one table and derive the part's lists from it, so that an index means the same question in
 * all of them. Both also choose three cards for each question with strings of indexes, which
 * depend on the order of the words or performers. V9 gets its quiz from TypedScenes.Of and then
 * enlarges and moves what was built.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A week later: everybody comes back to see the end of Snail's dance.
public sealed partial class C9_L24
{
    /// <summary>
    /// The table holds one row for each question. Before is the start of the sentence that shows
    /// while the word is missing, and Then is the full text afterwards. There lists the three cards
    /// on offer as indexes into words below, and Page and Comes are the picture and what changes in
    /// it.
    /// </summary>
    public Node V7()
    {
        // Feet stand above the sentence, and the words hang at the top.
        const float high = -275, line = -342;
        // Looks from 240, much higher than the 60 or so of the other scenes, to go with friends
        // who stand at high instead of Foot.
        static Node Up(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.6f, 0, 240, with);
        // Dad, boots, bear and lion are each replaced through an Instead, which must point to the
        // node on the page. The empty-handed fireman's boots lie at high + 75, which is -200.
        Node dad = Friend("dad", -460, Pose.Walk, .84f, high).FacingRight(), boots = Friend("👨🏻‍🚒", -360, Pose.Hold, .82f, high, "🥾"), canvas = Friend("grandma", -300, Pose.Paint, .98f, high),
            bear = Friend("bear", 0, Pose.Hold, .95f, high, "🎂"), lion = Friend(Lion, -260, Pose.Clap, 1.05f, high), snail = Friend("snail", 380, size: 1.25f, y: high);
        (string Line, string Before, string Answer, string There, string Then, Node Page, Node Comes)[] asked =
        [
            ("The show has started. Not a sound, Dad!", "He walks", "quietly", "2,1,4", "He walks quietly. Then he steps on Jun's robot: beep!",
                Up(new(Place.Theatre), dad, Pic("🤖", 330, -150, 250)),
                AsOne(new Instead { of = dad }, Friend("dad", -300, Pose.Walk, .84f, high).FacingRight().Walks(200, .1f), Pic("💥", 430, 60, 230).Floating().Comes(1.1f), Pic("🔩", 560, -190, 170).Comes(1.3f), Pic("⚙️", 740, -180, 200).Comes(1.3f))),
            ("The bell! The firefighters have only one minute.", "They get dressed", "quickly", "4,5,1", "They get dressed quickly. One has two left boots.",
                Up(new(Place.Street, Mood.Evening), boots, Friend("👩🏻‍🚒", 260, Pose.Hold, .82f, high, "🥾"), Pic("🔔", -60, 190, 230).Floating().Wobbles(20, .2f, .2f).Wobbles(20, .8f, .2f)),
                AsOne(new Instead { of = boots }, Friend("👨🏻‍🚒", -360, Pose.Stand, .88f, high).Feels(Feeling.Surprised), Pic("🥾", -420, high + 75, 190).Floating(), Pic("🥾", -300, high + 75, 190).Floating())),
            ("One wrong line, and Snail has three eyes!", "Grandma paints", "carefully", "2,4,3", "Grandma paints carefully. Nobody can stand as still as Snail.",
                Up(new(Place.Garden, Mood.Evening), canvas, snail), AsOne(Pic("❤️", 380, 260, 170).Floating().Comes(.3f), Pic("🎨", -620, -190, 230), Friend("mouse", 790, Pose.Clap, .9f, high))),
            ("One piece of popcorn takes him a day.", "Sloth eats", "slowly", "5,4,2", "Sloth eats slowly. This is last week's popcorn.",
                Up(new(Place.Jungle), Pic("🦥", -200, 0, 560), Pic("🍿", 300, -130, 300)), AsOne(Pic("🪰", 330, 110, 130).Floating().Comes(.3f).Wobbles(30, .8f), Friend("snail", 780, size: 1, y: high))),
            ("Bear gets a honey cake in the break.", "He smiles", "happily", "3,0,2", "He smiles happily, and his ears smile, too.",
                Up(new(Place.Kitchen, Mood.Night), bear),
                AsOne(new Instead { of = bear }, Friend("bear", 0, Pose.Eat, 1.05f, high, "🎂").Feels(Feeling.Happy), Pic("💛", -330, 130, 190).Floating().Comes(.2f),
                    Pic("💛", 330, 150, 190).Floating().Comes(.5f), Friend("pip", 780, Pose.Beg, .9f, high), Friend("mouse", -780, Pose.Beg, .9f, high))),
            ("Everybody in town can hear Lion's bravo.", "He shouts", "loudly", "1,3,2", "He shouts loudly, and Snail must begin again!",
                Up(new(Place.Theatre), lion, Friend("snail", 380, size: 1.25f, y: high)),
                AsOne(new Instead { of = lion }, Friend(Lion, -260, Pose.Shout, .98f, high), Pic("💥", 60, 150, 230).Floating().Comes(.1f),
                    Friend("pip", -780, Pose.Ears, .9f, high), Friend("panda", 790, Pose.Ears, .85f, high))),
        ];
        // The order is fixed by the There strings: "2,1,4" offers loudly, quietly and quickly, and
        // the answer is quietly, number 1. Each string must contain the index of its own answer,
        // so moving a word here means renumbering the strings.
        string[] words = ["happily", "quietly", "loudly", "carefully", "quickly", "slowly"];
        // Page and outcome go into one node, so each Instead travels together with the piece it
        // points to.
        Node[] pictures = [.. asked.Select(a => AsOne(a.Page, TypedScenes.Then(a.Comes)))];
        // An invisible area to drop a word on. Its name is the second half of each answer, as in
        // "quietly,picture", so the name and the problems below must change together.
        var gap = Group("picture", 0, 0, 1400, 700, new Shape { Color = Color.Clear });
        // Shows the first question's start at once. The others come from txt_pro, which is put
        // together in the same way; keep both forms alike, or the first question will look
        // different.
        var text = Text($"{asked[0].Before} …", 84, 0, line, 1700, weight: 800).With(new WaitsForWord());
        // Each _identifier has to be spelled exactly like an Answer in the table, as both are
        // compared as plain words. The cards' longest: 9 is the length of "carefully", the longest
        // word here; a longer one needs a higher number. The first picture is shown as a copy,
        // because the picture itself goes into s_obj with the rest.
        var part = new C9_L24_V7
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},picture"))],
            txt = [.. asked.Select(a => a.Then)],
            sound = Spoken(asked.Select(a => a.Then)),
            txt_pro = [.. asked.Select(a => $"{a.Before} …")],
            s_parent = Group("shown", 0, 0, 0, 0, pictures[0].Copy()),
            s_obj = [.. pictures.Select(Later)],
            dragItems = [.. words.Select(c => new Card { _identifier = c })],
            dragItemList = [.. words.Select(c => DragCard(c, 440, 124, longest: 9))],
            _problem = text.Get<Label>(),
        };
        PlacesFor(part, gap.At(0, 30));
        // One home for each card, in the order of words, so that the indexes in There fit homes
        // too. All begin at x 0; from and step below spread the three chosen ones over -355, 125
        // and 605, which leaves 40 between cards 440 wide.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 436))];
        // The box stands before the text in the list because both have their middle on line, and
        // the writing belongs on top.
        return On(Place.Theatre, Scene(part,
        [
            part.s_parent,
            Box(0, line, 1240, 112, 40, "#FFFDF5", "#FFF0D2"),
            text,
            gap,
            // The words go when the answer is found.
            Named("answer", AsOne([new GivesAnswer(), new AFewAtATime { things = homes, now = [.. asked.Select(a => a.There)], from = -355, step = 480 }, .. homes])),
            .. part.s_obj,
        ]));
    }

    // Only a star of cracks is left of it.
    static Node Pane(float x, float y) => AsOne(Box(x, y, 330, 400, 16, "#FFFFFF", "#DCE3EE"), Box(x, y, 270, 340, 8, "#A9DDF6", "#6FB6E0"),
        Cut("M 0 -110 L 26 -34 L 104 -56 L 46 6 L 96 84 L 14 50 L -34 118 L -38 34 L -112 20 L -48 -20 L -78 -92 L -12 -46 Z", 4, "#33455E").At(x, y),
        Stroke("M 20 -60 L 110 -150 M 60 20 L 130 40 M 0 60 L 30 160 M -50 20 L -125 110 M -50 -30 L -125 -130", 7, "#EAF7FF").At(x, y));

    // Whoever is found has the whole stage.
    public Node V8()
    {
        // Height of the performers on their cards only; the pages further down mostly use Foot.
        // The order of the table below counts: Snail is 0, the mouse 1, Lion 2, the fox 3 and Bird
        // 4.
        const float y = -240;
        (string Name, string Wrong, Node Looks)[] who =
        [
            ("snail", "Not so fast!", Friend("snail", 0, size: 1.15f, y: y)),
            ("mouse", "Shh, not me.", Friend("mouse", 0, Pose.Stand, 1.4f, y)),
            (Lion, "NO!", Friend(Lion, 0, Pose.Stand, 1, y)),
            ("fox", "I wish it was me!", Friend("fox", 0, Pose.Stand, 1, y)),
            (Bird, "I'm drinking tea for my voice.", Friend(Bird, 0, size: .9f, y: y)),
        ];
        (string Line, string Who, string Then, Node Page)[] asked =
        [
            ("Who moves slowly across the stage?", "snail", "I'm nearly in the middle.",
                Stage(Pic("❌", 60, -230, 230).Floating(), Friend("snail", -420, size: 1.9f, y: -420).FacingRight().Moves(-370, -420, 0, 5), Friend("bear", 640, Pose.Sleep, 1, -430))),
            ("Who sings so beautifully?", Bird, "Thank you. That was only my name.",
                Stage(Friend(Bird, 0, size: 2, y: Foot), Pic("🌹", -560, 700, 300).Moves(-480, -330, .2f, .7f), Pic("🌹", 560, 700, 300).Moves(500, -330, .6f, .7f), Pic("🎶", 430, 300, 230).Floating())),
            ("Who says good night loudly?", Lion, "GOOD NIGHT! Oh, sorry. Is the baby awake?",
                View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 60, Friend("👶🏻", 330, Pose.WakeUp, 1.3f, Foot), Friend(Lion, -480, Pose.Shout, 1.4f, Foot))),
            ("Who plays badly, and practises every day?", "fox", "Today only two windows broke.",
                View(new(Place.Street), 1.3f, 0, 60, Pane(-640, 180), Pane(640, 200), Pic("💥", -640, 180, 330).Floating().Comes(.3f).Leaves(1), Pic("💥", 640, 200, 330).Floating().Comes(.8f).Leaves(1.5f), Friend("fox", 0, Pose.PlayTheViolin, 1.55f, Foot))),
            ("Who eats cheese so quietly that nobody wakes up?", "mouse", "What cheese?",
                View(new(Place.Kitchen, Mood.Night), 1.3f, 0, 60, Friend("mouse", -160, Pose.Eat, 2, Foot, "🧀").Feels(Feeling.Shy), Friend("bear", 560, Pose.Sleep, 1.2f, -430))),
            ("Who bows slowly and gets up next week?", "snail", "My back is long.",
                Before(new(Place.Garden, Mood.Snow), [Friend("snail", 0, size: 1.7f, y: Foot).FacingRight().Leaves(.8f), Bows(0, 760).Appears(.8f), .. Audience(Pose.Clap)])),
        ];
        // Each performer's card collects the questions whose Who equals its name, together with
        // their numbers. Snail gets 0 and 5, the others one each. A misspelled Who raises no
        // error: the question just ends up on no card. SideBySide must give as many places as
        // there are performers, because Zip drops what is left over.
        var part = new C9_L24_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Who))],
            cards = [.. who.Select(w => new C9_L24_V8_Card
            {
                identifier = w.Name,
                wrongAnswerText = w.Wrong,
                wrongAnswerAudio = Spoken(w.Wrong, w.Name),
                answerList = [.. asked.Index().Where(a => a.Item.Who == w.Name).Select(a => new CardAnswer
                {
                    questionNum = a.Index,
                    answerText = a.Item.Then,
                    answerAudio = Spoken(a.Item.Then, w.Name),
                })],
            })],
            cardTransList = [.. who.Zip(SideBySide(5, 370), (w, x) => Playing(w.Name, x, -40, 350, 560, AsOne(w.Looks).At(x, -40), AsOne(w.Looks.Copy()).At(x, -40)))],
        };
        // Sets zoom and height again after Playing has placed the cards, and leaves x as it is.
        foreach (var card in part.cardTransList) (card.Zoom, card.Position) = (1, new(card.Position.X, -115));
        // Who does it is seen as a shadow on the cloth. Three of them wait for each question, in changing places.
        Sprite[] does = [Slowly, Beautifully, Doing(Lion, Pose.Shout), Doing("fox", Pose.PlayTheViolin), Doing("mouse", Pose.Eat, "🧀"), "🐌"];
        // The deeds follow the order of the questions, six for six, so a new or moved question
        // needs its shadow at the same index. A shadow 560 wide leaves 40 free on either side of
        // the sheet. Even ones first lean by 5, odd ones by -5.
        var cloth = AsOne(Stretched("scenery/sheet", -610, 10, 640, 800), WithEachQuestion(does.Select((deed, i) => AsOne(ShadowOf(deed, 560), ShadowOf(deed, 560)).At(-610, 10).Wobbles(i % 2 == 0 ? 5 : -5, .5f, .6f))));
        // Each string in now must hold the index of the right performer: "3,4,1" goes with the
        // singing question, and Bird is 4. The cards stand at -40, 325 and 690. The first reaches
        // left to -215 and the sheet ends at -290, so they don't touch.
        return On(Place.Theatre,
            Scene(part,
                [new AFewAtATime { things = part.cardTransList, now = ["0,1,2", "3,4,1", "2,0,3", "4,3,0", "2,1,4", "1,3,0"], from = -40, step = 365 }, cloth,
                    .. part.cardTransList, HappensNow(part.cardTransList, asked.Select(a => a.Page))]));
    }

    /// <summary>
    /// Brackets mark what is to be typed, and they may hold the stem, the ending or a whole word. A
    /// sentence can have more than one: "[bad]ly, but happi[ly]" has two, so the eight sentences
    /// have ten gaps.
    /// </summary>
    public Node V9()
    {
        // All four are replaced through an Instead by a friend with the same x and size, so only
        // the pose changes. The one called asleep is in fact a standing fox. Nobody here gets a y,
        // so Friend's own default holds and not Foot.
        Node rabbit = Friend("rabbit", 360, Pose.Stand, 1.3f), lion = Friend(Lion, 0, Pose.Stand, 1.2f), panda = Friend("panda", -60, Pose.Stand, 1.2f), asleep = Friend("fox", -120, Pose.Stand, 1.2f);
        // Both are kept, because the lines after TypedScenes.Of change nodes that are only there
        // once it has run.
        var (part, send) = (new C9_L24_V9(), new C_Btn_Sel_C9_L24_V9());
        var quiz = TypedScenes.Of(part, send, Place.Night, Grows.Rocket, "How do they do it? A piece of each word is missing.",
            ("slow, slowly · quick, quick[ly]", Seen(Place.Park, Mood.Evening, 1.3f, 200, Friend("snail", -480, size: 1.1f), rabbit,
                TypedScenes.Then(new Instead { of = rabbit }, Friend("rabbit", 360, Pose.Run, 1.3f).Walks(-160, .1f)))),
            ("The snail is slow. She moves [slow]ly.", Seen(Place.Garden, Mood.Day, 1.6f, -300, Friend("snail", 0, size: 2f), TypedScenes.Then(Pic("🦋", 700, 300, 200).Floating().Moves(130, 330, .1f, 1)))),
            ("Be quiet! The baby is asleep. Talk quiet[ly].",
                Seen(Place.Bedroom, Mood.Night, 1.3f, 0, Friend("👶🏻", -120, Pose.SleepInBed, 1.5f), Friend("mouse", 600, Pose.Hush, 1.6f), TypedScenes.Then(Pic("❤️", -120, 300, 200).Floating().Comes(.1f)))),
            ("The lion is loud. He roars [loud]ly.", Seen(Place.Theatre, Mood.Day, 1.4f, 0, lion, TypedScenes.Then(new Instead { of = lion }, Friend(Lion, 0, Pose.Shout, 1.2f), Pic("🎩", 500, 0, 260).Floating().Moves(1300, 400, .2f, .7f)))),
            ("Be careful with the eggs! Carry them careful[ly].",
                Seen(Place.Farm, Mood.Evening, 1.3f, -200, panda, Pic("🐔", 620, -200, 360), TypedScenes.Then(new Instead { of = panda }, Friend("panda", -60, Pose.Hold, 1.2f, holds: "🥚")))),
            ("The bird's song is beautiful. It sings beautiful[ly].", Seen(Place.Forest, Mood.Evening, 1.5f, 100, Friend(Bird, 0, size: 1.6f), TypedScenes.Then(Pic("🎵", -330, 230, 230).Floating().Comes(.1f), Pic("🎶", 330, 260, 260).Floating().Comes(.5f)))),
            ("Fox is a bad violin player, but a happy one. He plays [bad]ly, but happi[ly].",
                Seen(Place.Street, Mood.Night, 1.3f, 200, Friend("bear", 560, Pose.Ears, 1), asleep, TypedScenes.Then(new Instead { of = asleep }, Friend("fox", -120, Pose.PlayTheViolin, 1.2f)))),
            ("Good night! The [snail] goes slow[ly].", Seen(Place.Theatre, Mood.Day, 1.3f, 0, Friend("snail", 60, size: 1.7f), Friend("bear", 640, Pose.Sleep, .8f), TypedScenes.Then(Pic("🕛", -560, 230, 260).Floating()))));
        // The sentences lie large where else is written what is heard.
        part.problems[0]._questionText = "";
        // Boards and send button share this zoom and the shift below; change them for one alone
        // and the button no longer sits where it did beside the sentences.
        const float large = 1.5f;
        var below = new Vector2(120, -1105);
        // Finds the boards by their place in the tree, the fifth child of the first child, so this
        // depends on the order in which TypedScenes.Of adds its nodes.
        foreach (var board in part.Node[0][4].Children)
        {
            (board.Zoom, board.Position) = (large, below);
            // Hides the first two children of the board's first child and leaves the others
            // showing. Take accepts fewer than two without an error.
            foreach (var cord in board[0].Children.Take(2)) cord.Hide();
        }
        (send.Node.Zoom, send.Node.Position) = (large, send.Node.Position * large + below);
        return quiz;
    }
}
