/*
 * Builds three pages: a word is dragged into a picture, the right one of three performers is
 * tapped, and missing letters are typed. V7 and V8 each keep a table with one row for a question
 * and spread it over the arrays of their part, where the position in the array is the number of
 * the question. Rows may therefore be added or moved only as a whole. AFewAtATime gets for each
 * question the indexes of the three things to show. V9 leaves the building to TypedScenes.Of and
 * afterwards moves the boards and the button. The small drawing methods make props for these
 * pictures.
 */
namespace Kestova.Camps;

// A week later: everybody comes back to see the end of Snail's dance.
public sealed partial class C9_L24
{
    /// <summary>
    /// The learner drags one of three adverbs onto the picture to finish the sentence under it. In
    /// a row, Line is the problem, Before the beginning of the sentence, and There the indexes of
    /// the three words on offer, which must include that of Answer. Then is told after a right
    /// drop, while C9_L24_V7 keeps the words hidden, and only after that does it go on to the next
    /// picture.
    /// </summary>
    public Node V7()
    {
        // Feet stand above the sentence, and the words hang at the top.
        const float high = -275, line = -342;
        // The sentence box is 112 high around -342 and so ends at -286, just under the feet at
        // -275. Dad, the firefighters, Bear and the dancer are named here because an Instead has
        // to point at the same object that is in the picture; what belongs together is one node,
        // so that it goes at once.
        Node dad = Friend("dad", -460, Pose.Hold, .84f, high, "👟").Wears(Clothes.Barefoot).FacingRight().Moves(-330, high, .1f, 6), undressed = AsOne(Friend("👨🏻‍🚒", -420, Pose.Hold, .79f, high, "🥾").Wears(Clothes.Pyjamas), Friend("👩🏻‍🚒", 420, Pose.Hold, .79f, high, "🧥").Wears(Clothes.Pyjamas)),
            bear = Friend("bear", 0, Pose.Hold, .95f, high, "🎂").Feels(Feeling.Happy), lion = Friend(Lion, -260, Pose.Shout, .95f, high), snail = Dancer(500, 600, 30, y: high), dancer = AsOne(Trail(160, 640, high), Friend("snail", 160, size: 1.25f, y: high));
        (string Line, string Before, string Answer, string There, string Then, Node Page, Node Comes)[] asked =
        [
            ("The show has started. Not a sound, Dad!", "He's walking", "quietly", "2,1,4", "He's walking quietly. Oh no, that was Jun's robot: beep!",
                View(Place.Theatre, 1.6f, 0, 240, dad, Pic("🤖", 130, -150, 250), Dancer(640, 600, 24, y: high)),
                AsOne(new Instead { of = dad }, Friend("dad", -460, Pose.Walk, .84f, high).Wears(Clothes.Barefoot).FacingRight().Feels(Feeling.Surprised).Moves(130, high + 190, .1f, 1), Text("BEEP!", 130, -240, 200, 500, color: "#FFD23F", weight: 800).Comes(1.1f))),
            ("The bell! The firefighters only have one minute.", "They're getting dressed", "quickly", "4,5,1", "They're getting dressed quickly. One still has his teddy!",
                View(Place.Street, Mood.Evening, 1.6f, 0, 240, Plank(-150, 5, 30, 560), Plank(150, 5, 30, 560), Plank(0, 290, 380, 34), Pic("🔔", 0, 155, 250).Wobbles(20, .2f, .2f).Wobbles(20, .8f, .2f), undressed),
                AsOne(new Instead { of = undressed }, Friend("👨🏻‍🚒", -420, Pose.Hold, .88f, high, "🧸").Feels(Feeling.Shy), Friend("👩🏻‍🚒", 420, Pose.Point, .88f, high).Feels(Feeling.Laughs))),
            ("One wrong line, and Snail has three eyes!", "Grandma is painting", "carefully", "2,4,3", "Grandma is painting carefully. Nobody can stand as still as Snail.",
                View(Place.Garden, Mood.Evening, 1.6f, 0, 240, Easel(-10, high), Friend("grandma", -440, Pose.Hold, .95f, high, "🖌️"), snail), AsOne(Pic("🦋", 900, 400, 190).Moves(340, 10, .2f, .8f))),
            ("One piece of popcorn takes him a day.", "Sloth is eating", "slowly", "5,4,2", "Sloth is eating slowly. This is last week's popcorn.",
                View(Place.Jungle, 1.6f, 0, 240, Bough(235), Pic("🦥", -200, 20, 600).Floating(), Popped(-440, -60), Pic("🍿", 380, -110, 340)), AsOne(Pic("🕸️", 380, 20, 260).Comes(.2f), Pic("🪰", 560, 130, 150).Comes(.5f).Wobbles(30, 1))),
            ("It's the break, and Bear has a honey cake.", "He's smiling", "happily", "3,0,2", "He's smiling happily, and his ears are smiling, too.",
                View(Place.Kitchen, Mood.Night, 1.6f, 0, 240, bear, Friend("mouse", -470, Pose.Clap, .95f, high), Pic("🐝", 420, 40, 210).Bobs(0, 40, .2f)),
                AsOne(new Instead { of = bear }, Friend("bear", 0, Pose.Hold, 1.2f, high, "🎂").Feels(Feeling.Laughs), Smile(-130, 400).Comes(.3f), Smile(154, 400).Comes(.6f))),
            ("Everybody in town can hear Lion's bravo.", "He's shouting", "loudly", "1,3,2", "He's shouting loudly, and Snail must begin again!",
                View(Place.Theatre, 1.6f, 0, 240, Friend("pip", -720, Pose.Ears, .95f, high), lion, Plank(800, -110, 24, 330), Box(800, 80, 250, 110, 16, "#FFFDF5", "#FFF0D2"), Text("START", 60, 800, 80, 240, weight: 800), dancer),
                AsOne(new Instead { of = dancer }, Text("BRAVO!", 150, 230, 300, 700, color: "#FFD23F", weight: 800).Comes(.1f), Friend("snail", 160, size: 1.25f, y: high).Feels(Feeling.Surprised).Moves(460, high, .1f, .8f))),
        ];
        // There counts in this order: "2,1,4" offers loudly, quietly and quickly. If a word is
        // moved or put in between, all six rows need new numbers. The longest has nine letters,
        // and DragCard is told so below; a longer word needs a larger number there.
        string[] words = ["happily", "quietly", "loudly", "carefully", "quickly", "slowly"];
        // The picture and what comes after it are one node, so that a copy made by showcontent
        // takes both along and an Instead still has its target beside it.
        Node[] pictures = [.. asked.Select(a => AsOne(a.Page, TypedScenes.Then(a.Comes)))];
        // Nothing is seen of it, but it is the place for the drop, as large as the picture, so a
        // word needn't be put exactly into the sentence. Its name is the second half of each
        // answer, as in "quietly,picture"; if one is renamed, the other must be too.
        var gap = Group("picture", 0, 0, 1400, 700, new Shape { Color = Color.Clear });
        // Begins with the first question, because showcontent writes the text only after it has
        // gone on to the next one. The form has to be the same as in txt_pro.
        var text = Text($"{asked[0].Before} …", 84, 0, line, 1700, weight: 800).With(new WaitsForWord());
        // The arrays must be as long as problems, or Lacks reports it. The fields are set from top
        // to bottom: s_parent takes its copy of the first picture before the pictures go through
        // Later. That copy is needed because showcontent destroys what is in s_parent for each new
        // question, while s_obj has to keep its pictures.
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
        // Reaches from -320 to 380 after this move and so lies over the picture. At moves the node
        // itself, so the gap put into the scene below is the one that is registered here.
        PlacesFor(part, gap.At(0, 30));
        // Keeps the order of words, since There picks from this array. The x of 0 is only a
        // beginning: with from -370 and step 470 the three that are shown stand at -370, 100 and
        // 570, which leaves 30 between cards of 440.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 436))];
        // Later nodes lie over earlier ones: the picture, the box, its text, then the place for
        // the drop and the words. "answer" is found by that name in Lacks and in showcontent,
        // which hides it while the story is told, so the homes must be inside it. The pictures in
        // s_obj are in the scene too, as the source of the copies.
        return On(Place.Theatre, Scene(part,
        [
            part.s_parent,
            Box(0, line, 1360, 112, 40, "#FFFDF5", "#FFF0D2"),
            text,
            gap,
            // The words go when the answer is found.
            Named("answer", AsOne([new GivesAnswer(), new AFewAtATime { things = homes, now = [.. asked.Select(a => a.There)], from = -370, step = 470 }, .. homes])),
            .. part.s_obj,
        ]));
    }

    /// <summary>
    /// Drawn around (0, 0) and moved at the end. The path counts y downwards, so the 44 of its
    /// middle point pulls the line down to 25 and the corners stay higher at 6, which makes a
    /// smile.
    /// </summary>
    static Node Smile(float x, float y) => AsOne(Oval(-20, 14, 16, 20, "#3A2418"), Oval(20, 14, 16, 20, "#3A2418"), Stroke("M -32 6 Q 0 44 32 6", 10, "#3A2418")).Sized(1.25f).At(x, y);

    /// <summary>
    /// The sheet is 40 smaller than the board in both directions and leaves a rim of 20. The
    /// painted dancer comes last, to lie on the sheet, and her feet are 25 above its lower edge at
    /// foot + 175. She has the same 30 as the model in V7; change both together, or the painting no
    /// longer looks like her.
    /// </summary>
    static Node Easel(float x, float foot) => AsOne(Plank(x - 110, foot + 140, 24, 300).Turned(-9), Plank(x + 110, foot + 140, 24, 300).Turned(9), Plank(x, foot + 350, 430, 390), Box(x, foot + 350, 390, 350, 10, "#FFFDF5"), Dancer(x, 440, 30, y: foot + 200));

    /// <summary>
    /// Three white puffs overlap, and the brown kernel is drawn last so that they don't cover it.
    /// </summary>
    static Node Popped(float x, float y) => AsOne(Oval(x - 24, y, 62, 58, "#FFFDF0", "#F6E2A8"), Oval(x + 24, y + 4, 62, 58, "#FFFDF0", "#F6E2A8"), Oval(x, y + 30, 62, 56, "#FFFFFF", "#FBEFC8"), Oval(x, y - 6, 24, 20, "#E9B44C"));

    // Only a star of cracks is left of it.
    static Node Pane(float x, float y) => AsOne(Box(x, y, 330, 400, 16, "#FFFFFF", "#DCE3EE"), Plank(x, y - 210, 420, 44), Box(x, y, 270, 340, 8, "#A9DDF6", "#6FB6E0"),
        Cut("M 0 -110 L 26 -34 L 104 -56 L 46 6 L 96 84 L 14 50 L -34 118 L -38 34 L -112 20 L -48 -20 L -78 -92 L -12 -46 Z", 4, "#33455E").At(x, y),
        Stroke("M 20 -60 L 110 -150 M 60 20 L 130 40 M 0 60 L 30 160 M -50 20 L -125 110 M -50 -30 L -125 -130", 7, "#EAF7FF").At(x, y),
        Pic("🌷", x - 110, y - 120, 170), Pic("🌷", x + 110, y - 120, 170));

    // Whoever is found has the whole stage.
    public Node V8()
    {
        (string Name, string Wrong)[] who =
            [("snail", "Not so fast!"), ("mouse", "Shh, not me."), (Lion, "NO!"), ("fox", "I wish it was me!"), (Bird, "I'm drinking tea for my voice.")];
        (string Line, string Who, string Then, Node Page)[] asked =
        [
            ("Who is moving slowly across the stage?", "snail", "I'm nearly in the middle.",
                View(Place.Theatre, 1.3f, 0, 60, Spotlight(60), Trail(-980, -480, -420), Friend("snail", -420, size: 1.9f, y: -420).FacingRight(), Friend("bear", 540, Pose.Sleep, .95f, -430))),
            ("Who is singing so beautifully?", Bird, "Thank you. That was only my name.",
                View(Place.Theatre, 1.3f, 0, 60, Friend(Bird, 0, Pose.Laugh, 2, Feet), Pic("🌹", -560, 700, 300).Moves(-480, -330, .2f, .7f), Pic("🌹", 560, 700, 300).Moves(500, -330, .6f, .7f), Pic("🎶", 430, 300, 230))),
            ("Who says good night loudly?", Lion, "GOOD NIGHT! Oh, sorry. Is the baby awake?",
                View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Friend("👶🏻", 330, Pose.WakeUp, 1.3f, Feet), Friend(Lion, -480, Pose.Shout, 1.4f, Feet).Wears(Clothes.Pyjamas))),
            ("Who plays badly, and practises every day?", "fox", "Today only two windows broke.",
                View(Place.Street, 1.3f, 0, 60, Box(0, 130, 2000, 900, 0, "#F8DDB8", "#EDBE8E"), Box(0, -300, 2000, 60, 0, "#B98B6A", "#9A6F52"), Pane(-640, 180), Pane(640, 200), Pic("💥", -640, 180, 330).Comes(.3f).Leaves(1), Pic("💥", 640, 200, 330).Comes(.8f).Leaves(1.5f), Friend("fox", 0, Pose.PlayTheViolin, 1.4f, Feet))),
            ("Who eats cheese so quietly that nobody wakes up?", "mouse", "What cheese?",
                View(Place.Kitchen, Mood.Night, 1.3f, 0, 60, Friend("mouse", -460, Pose.Eat, 2, Feet, "🧀").Feels(Feeling.Shy), Friend("bear", 440, Pose.Sleep, 1.2f, -430))),
            ("Who bows slowly and gets up next week?", "snail", "My back is long.",
                Before(new(Place.Garden, Mood.Snow), [Friend("snail", 0, size: 1.7f, y: Feet).FacingRight().Leaves(.8f), Bows(0, 760).Appears(.8f), .. Audience(Pose.Clap)])),
        ];
        // Three do the same at once, and only one of them does it so.
        const float y = -320;
        // Everybody acts at x 0, because the whole card is moved to its place on the stage. An x
        // given here would push the figure out of the middle of its card.
        static Node Act(string who, Pose pose, float size = 1.1f, Sprite? holds = null) => Friend(who, 0, pose, size, y, holds);
        static Node Cry(string text) => Text(text, 100, 0, 360, 560, color: Color.White, weight: 800);
        // Lies at the feet, 220 to each side, and shows how the act was liked. Tomatoes are only
        // for the fox, who plays badly, so giving them to another in that question would make two
        // answers look right.
        static Node Thrown(Sprite what) => AsOne(Pic(what, -220, y + 50, 150), Pic(what, 220, y + 50, 150));
        (string Who, Node Does)[][] does =
        [
            [("snail", AsOne(Pill("trail", -120, y, 460, 40, "#BFE9F7"), Act("snail", Pose.Stand, 1.4f).FacingRight())), ("mouse", AsOne(Pic("💨", -230, y + 90, 200), Act("mouse", Pose.Run, 1.3f).FacingRight())),
                (Lion, AsOne(Pic("💨", -250, y + 90, 200), Act(Lion, Pose.Run).FacingRight()))],
            [("fox", AsOne(Act("fox", Pose.Sing), Thrown("🍅"))), (Lion, AsOne(Act(Lion, Pose.Shout, .95f), Cry("LA!"))), (Bird, AsOne(Act(Bird, Pose.Laugh, 1.4f), Thrown("🌹"), Pic("🎶", -190, 270, 190)))],
            [("snail", Act("snail", Pose.Stand, 1.4f).Feels(Feeling.Asleep)), (Lion, Act(Lion, Pose.Shout).Wears(Clothes.Pyjamas)), ("fox", Act("fox", Pose.Hush).Wears(Clothes.Pyjamas))],
            [("fox", AsOne(Act("fox", Pose.PlayTheViolin), Thrown("🍅"))), ("mouse", AsOne(Act("mouse", Pose.PlayTheFlute, 1.3f), Thrown("🌹"))), (Lion, AsOne(Act(Lion, Pose.PlayTheGuitar), Thrown("🌹")))],
            [(Lion, AsOne(Act(Lion, Pose.Eat, .95f, "🧀"), Cry("CRUNCH!"))), ("fox", AsOne(Act("fox", Pose.Eat, .95f, "🧀"), Cry("YUM! YUM!"))), ("mouse", AsOne(Act("mouse", Pose.Eat, 1.3f, "🧀"), Pic("cat sleeps", -190, y + 70, 340)))],
            [("mouse", Act("mouse", Pose.Bow, 1.3f).FacingRight()), ("snail", AsOne(Pic("snail sleeps", 0, y + 343, 700).Mirrored(), Pic("🕸️", -70, y + 230, 230))), ("fox", Act("fox", Pose.Bow))],
        ];
        // Each card collects the answers of all questions that name it: the snail gets those for 0
        // and 5, the others one each. A name in asked that isn't in who leaves a question without
        // an answer, and Lacks reports it. cards and cardTransList both follow who, since
        // UpdatePanel pairs them by position. A performer missing from a question gives a default
        // tuple, whose Does is null, and an empty node takes its place; otherwise the later acts
        // would slip to an earlier question.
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
            cardTransList = [.. who.Select(w => Playing(w.Name, 0, 0, 580, 820, WithEachQuestion(does.Select(d => d.FirstOrDefault(one => one.Who == w.Name).Does ?? AsOne()))))],
        };
        // Turns the names in a row into indexes of who: fox, Lion and Bird become "3,2,4". A name
        // that isn't in who would give -1. The three stand at -620, 0 and 620, 40 apart at a width
        // of 580. The right one is in each of the three places twice, so keep the order within the
        // rows. The pages come after the cards, to lie over them.
        return On(Place.Theatre, Scene(part,
        [
            new AFewAtATime { things = part.cardTransList, now = [.. does.Select(d => string.Join(',', d.Select(one => Array.FindIndex(who, w => w.Name == one.Who))))], from = -620, step = 620 },
            .. part.cardTransList,
            HappensNow(part.cardTransList, asked.Select(a => a.Page)),
        ]));
    }

    /// <summary>
    /// Gives eight texts in which the brackets hold what is typed and the rest is printed.
    /// Sometimes that is the ending and sometimes the word before it, and the last two texts have
    /// two gaps each. In "happi[ly]" the changed letter is already given, so only the ending is
    /// asked for.
    /// </summary>
    public Node V9()
    {
        // Rabbit, Lion and the violin player are replaced later and must be the same objects
        // there. The second Rabbit starts at 120 like this one and runs on to 520, so the change
        // isn't seen as a jump.
        Node rabbit = Friend("rabbit", 120, Pose.Run, 1.1f).FacingRight(), lion = Friend(Lion, 0, Pose.Stand, 1.2f), panda = Friend("panda", -160, Pose.Carry, 1.2f, holds: Eggs), player = Friend("fox", -120, Pose.PlayTheViolin, 1.2f);
        // Both are made before the call, because their nodes are moved after the quiz is built.
        var (part, send) = (new C9_L24_V9(), new C_Btn_Sel_C9_L24_V9());
        var quiz = TypedScenes.Of(part, send, Place.Night, Grows.Rocket, "How do they do it? A piece of each word is missing.",
            ("slow, slowly · quick, quick[ly]", View(Place.Park, Mood.Evening, 1.3f, 200, Friend("snail", -460, size: 1.2f).FacingRight(), rabbit,
                TypedScenes.Then(new Instead { of = rabbit }, Pic("💨", 130, -190, 300).Comes(.3f), Friend("rabbit", 120, Pose.Run, 1.1f).FacingRight().Moves(520, Ground, .1f, .4f)))),
            ("The snail is slow. She moves [slow]ly.", View(Place.Garden, 1.6f, -300, Trail(0, 700, Ground), Friend("snail", 0, size: 2f), TypedScenes.Then(Pic("🦋", 700, 300, 200).Moves(130, 330, .1f, 1)))),
            ("Be quiet! The baby is asleep. Talk quiet[ly].",
                View(Place.Bedroom, Mood.Night, 1.3f, Friend("👶🏻", -120, Pose.SleepInBed, 1.5f), Friend("mouse", 600, Pose.Hush, 1.6f), TypedScenes.Then(Pic("❤️", -120, 300, 200).Comes(.1f)))),
            ("The lion is loud. He roars [loud]ly.", Close(Place.Theatre, lion, TypedScenes.Then(new Instead { of = lion }, Friend(Lion, 0, Pose.Shout, 1.2f), Pic("🎩", 500, 0, 260).Moves(1300, 400, .2f, .7f)))),
            ("Be careful with the eggs! Carry them careful[ly].",
                View(Place.Farm, Mood.Evening, 1.3f, -200, panda, Pic("🐔", 620, -160, 420), TypedScenes.Then(Pic("🐥", -160, 400, 200).Comes(.1f)))),
            ("The bird's song is beautiful. It sings beautiful[ly].", View(Place.Forest, Mood.Evening, 1.5f, 100, Friend(Bird, 0, Pose.Laugh, 1.6f), TypedScenes.Then(Pic("🎵", -330, 230, 230).Comes(.1f), Pic("🎶", 330, 260, 260).Comes(.5f)))),
            ("Fox is a bad violin player, but a happy one. He plays [bad]ly, but happi[ly].",
                View(Place.Street, Mood.Night, 1.3f, 200, Friend("bear", 560, Pose.Ears, 1), player, TypedScenes.Then(new Instead { of = player }, Friend("fox", -120, Pose.PlayTheViolin, 1.2f).Feels(Feeling.Laughs).Bobs(0, 90, .1f), Pic("💖", 230, 330, 200).Comes(.2f)))),
            ("Good night! The [snail] is leaving slow[ly].", View(Place.Theatre, Mood.Day, 1.3f, Trail(-640, -340, Ground), Friend("snail", -200, size: 1.7f, wears: "nightcap"), Friend("bear", 500, Pose.Sleep, .8f), TypedScenes.Then(Pic("🕛", -560, 230, 260)))));
        // The sentences lie large where else is written what is heard.
        part.problems[0]._questionText = "";
        const float large = 1.5f;
        // Boards and button have to move as one. The position of the button is multiplied by 1.5
        // and then shifted by this, so a place at (100, 400) would come to (270, -505). The boards
        // get only the shift, which fits as long as they stood at (0, 0) before.
        var below = new Vector2(120, -1105);
        // Finds the boards by their place in the tree that TypedScenes.Of builds, the fifth child
        // of the first. If something is put in before them there, this number must change.
        foreach (var board in part.Node[0][4].Children)
        {
            (board.Zoom, board.Position) = (large, below);
            // Hidden and not destroyed, so that the other children of the board keep their
            // numbers.
            foreach (var cord in board[0].Children.Take(2)) cord.Hide();
        }
        (send.Node.Zoom, send.Node.Position) = (large, send.Node.Position * large + below);
        return quiz;
    }
}
