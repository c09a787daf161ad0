/*
 * Builds the lesson's card game (V8) and its quiz of ten sentences with a gap (V9), each returned
 * as a tree of nodes. V8 hands its words and a quiz part to Memory and then reworks the tree that
 * comes back, so its changes must follow that call. V9 keeps its content in one table, from which
 * the part's problems, the pictures and the answer boards are made in the same order. Its local
 * functions draw pictures and wire the right answer to what follows it.
 */
namespace Kestova.Camps;

// In the evening everybody says how it was, and the cards get their pictures back.
public sealed partial class C12_L18
{
    public Node V8()
    {
        const string opening = "Turn over two cards. Do they match?", right = "That's right!", lost = "All cards overboard! Let's dry them and play again.";
        // The first seven are spelled as in Words and bring only a new sentence. The last three
        // aren't in Words, so they name a picture that Paint registers. "brave" shows NotAfraid,
        // Pip with a spider, and not the drawing under Brave.
        Word[] words =
        [
            Taught("dive", "<by=mei>Panda is diving like an arrow."),
            Taught("tremble", "Even his tail is trembling."),
            Taught("disappointed", "No cake, and no candles!"),
            Taught("embarrassed", "Who has seen his hearts?"),
            Taught("jealous", "Five scoops, and she has one."),
            Taught("relieved", "Teddy is back!"),
            Taught("amazed", "Hello, whale!"),
            new("nervous", Nervous, "What's the first word of my song?"),
            new("proud", Proud, "That medal isn't chocolate."),
            new("brave", NotAfraid, "Good morning, spider!"),
        ];
        var part = new C12_L18_V8_CardQuiz
        {
            wrongMaxCount = 36,
            startText = opening,
            startAudio = Spoken(opening, "🦦"),
            rightText = right,
            rightAudio = Spoken(right, "🦦"),
            shipDownText = lost,
            shipDownAudio = Spoken(lost, "🦦"),
        };
        var scene = Memory(words, part: part);
        // The ship needs room at the left.
        var table = scene["cards"];
        // Five columns of 262 with four gaps of 12 are 1358 wide. The labels below get 370 divided
        // by their letters, held between 34 and 56: "dive" would get 92.5 and takes 56, "nervous"
        // gets about 52.9, "disappointed" would get 30.8 and takes 34.
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (5, new(262, 208), new(12, 11), new(117, 85));
        // As large as its card allows.
        foreach (var word in table.AllBelow<Label>()) word.FontSize = Math.Clamp(370f / Math.Max(1, word.Text.Length), 34, 56);
        // The initializer above doesn't set cardImageItems. Memory was handed the part, so this
        // loop has to stay behind that call.
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(2);
        // The pieces must be in the scene before the next line, which looks "Ship" up by name to
        // place and shrink it.
        foreach (var piece in Ships.Ship("🃏", each: 4)) scene.Add(piece);
        (scene["Ship"].Position, scene["Ship"].Zoom) = (new(-790, 90), .75f);
        return scene.ComesNear(Place.Beach, "🦦").After(new C12_L18_V8(),
            ([("🦦 sad", "My cards fell into the water. Every feeling has lost its picture!")],
                Pool(Mood.Day, [Friend("🦦", -420, Pose.Stand, 2.1f, -400)], Near("swell", -420, -160, 760), Pic("🃏", 160, -230, 300).Turned(20).Bobs(0, 40, .2f), Pic("🃏", 480, -130, 300).Floating().Turned(-30).Bobs(0, 40, .5f),
                    Pic("🃏", 760, -250, 280).Turned(10).Bobs(0, 40, .8f))));
    }

    /// <summary>
    /// Each row of asked holds the right word, three wrong ones joined by ", ", two sentences, and
    /// the pictures before and after the answer. The word in square brackets must equal Name,
    /// because the boards and the word in the gap are made from Name. In the last row each splash
    /// stands 135 to the right of its diver (-500 and -365, 60 and 195), so move them in pairs.
    /// </summary>
    public Node V9()
    {
        // Height and letters follow the width, so one number fits the sign to the cinema: 300
        // gives 102 and 72, 230 gives 78.2 and 55.2.
        static Node Shut(float x, float y, float width) => Panel("", x, y, width, width * .34f, "#E2413A", Text("Closed", width * .24f, 0, 0, width, color: Color.White, weight: 800));
        (string Name, string Others, string One, string Other, Node Waits, Node Then)[] asked =
        [
            ("disappointed", "amazed, relieved, proud", "The cinema is closed.", "<by=bear>I'm so [disappointed].",
                Seen(Place.Street, Pic("cinema", -60, 60, 800), Shut(-60, -50, 300), Friend("bear", -560, Pose.Hold, 1.1f, holds: "🍿").Feels(Feeling.Sad)),
                Seen(Place.Street, Pic("cinema", 60, 80, 620), Shut(60, -5, 230), Friend("bear", -440, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Sad), Pic("🍿", 330, -210, 330), Pic("🐦", 330, 20, 190).Bobs(0, -30, .2f))),
            ("embarrassed", "relieved, proud, jealous", "<by=jun>My phone rang in the library.", "<by=jun>I'm so [embarrassed]!",
                Seen(Place.Library, Blushes(Friend("jun", -530, Pose.Mouth, 1.08f)), Table(-180, Ground, 340, 200), Pic("📱", -180, -50, 200).Wobbles(12, .1f), Pic("🎶", -180, 210, 260), Friend("owl", 90, Pose.Hush, .88f), Friend("panda", 345, Pose.Hush, .88f)),
                // Now it rings in her own hand.
                Seen(Place.Library, Friend("jun", -500, Pose.Laugh, 1.1f), Blushes(Friend("owl", -60, Pose.Hold, 1.1f, holds: "📱")), Pic("🎶", 130, 300, 230).Comes(.1f), Friend("panda", 325, Pose.Laugh, .95f))),
            ("relieved", "jealous, nervous, disappointed", "<by=dad>The keys were in my other pocket!", "<by=dad>I'm so [relieved]!",
                Seen(Place.Street, Pic("scenery/cottage", 210, 40, 760), Friend("dad", -460, Pose.Hold, 1.05f, holds: "🔑").Feels(Feeling.Content), Pic("💨", -150, 130, 230).Moves(-110, 130, .2f, .8f)),
                Seen(Place.Street, Pic("scenery/cottage", 260, 40, 760), Friend("dad", -500, Pose.Hold, 1.05f, holds: "🔑").Feels(Feeling.Laughs), Pic("rubber-duck", -170, -270, 190).Comes(.1f), Pic("🍌", 40, -280, 180).Comes(.3f))),
            ("amazed", "jealous, disappointed, relieved", "Zarir came out of the hat!", "We're [amazed]!",
                Seen(Place.Theatre, Friend("mei", -590, Pose.Head, 1.05f).Feels(Feeling.Surprised), Friend("bear", -190, Pose.Head, 1.05f).Feels(Feeling.Surprised), OpenHat(230, -90, .86f)),
                Seen(Place.Theatre, Friend("mei", -590, Pose.Head, 1.05f).Feels(Feeling.Surprised), Friend("bear", -180, Pose.Head, 1.05f).Feels(Feeling.Surprised), Pic("🐋", 240, 300, 400).Comes(.1f), OpenHat(240, -130, .78f))),
            ("jealous", "relieved, nervous, proud", "<by=rabbit>Her balloon is bigger than mine.", "<by=rabbit>I'm [jealous].",
                Seen(Place.Party, Envies(Friend("rabbit", -520, Pose.Hold, 1.1f, holds: "🎈")), Pic("🎈", 280, 200, 560), Friend("mei", 60, Pose.Wave, .9f).FacingRight()),
                Seen(Place.Party, Envies(Friend("rabbit", -500, Pose.Hold, 1.12f, holds: "🎈")), Pic("🎈", 190, 270, 380).Bobs(0, 40, .2f), Friend("mei", 120, Pose.Cheer, .65f, -210).Meant().Bobs(0, 40, .2f))),
            ("nervous", "amazed, jealous, disappointed", "<by=jun>My song is next.", "<by=jun>I'm so [nervous]!",
                Seen(Place.Theatre, Friend("jun", -260, Pose.Knees, 1.25f).Feels(Feeling.Worried).Trembles(), Microphone(180, Ground, 330)),
                Seen(Place.Theatre, Friend("jun", -400, Pose.Hold, 1.2f, holds: "🍌").Feels(Feeling.Worried).Trembles(), Friend("mouse", 190, Pose.Hold, 1, holds: "🎤"))),
            ("tremble", "dive, worry, feel", "<by=fox>I was so nervous!", "<by=fox>My knees began to [tremble].",
                High(Bathes("fox", -330, Pose.Knees, 1.1f, -330).Feels(Feeling.Scared).FacingRight()), High(Bathes("fox", -330, Pose.Knees, 1.1f, -330).Feels(Feeling.Scared).FacingRight().Trembles(), Pic("🎵", 60, 150, 300).Comes(.1f))),
            ("feel", "worry, tremble, jealous", "You were on the high board!", "How did you [feel]?",
                Seen(Place.Park, Pic(Board, -130, 60, 760), Friend("pip", -640, Pose.Ask, .95f).FacingRight(), Bathes("fox", 300, Pose.Stand, .95f, Ground)),
                Seen(Place.Park, Friend("pip", -640, Pose.Ask, 1.1f).FacingRight(), Bathes("fox", -120, Pose.Count, 1.15f, Ground), Felt(290, 280, Feeling.Scared).Comes(.1f), Felt(290, 20, Feeling.Worried).Comes(.3f), Felt(290, -240, Feeling.Happy).Comes(.5f))),
            ("worry", "feel, amazed, relieved", "It looks higher than it is.", "Please don't [worry].",
                Seen(Place.Park, Pic(Board, 60, 60, 860), Friend("mouse", -560, Pose.Knees, 1.1f).Feels(Feeling.Worried)), Seen(Place.Park, Pic(Board, 120, -130, 460), Friend("mouse", 180, Pose.Cheer, .65f, 10).Meant(), Friend("bear", -400, Pose.Wave, 1.12f).FacingRight())),
            ("dive", "tremble, jealous, worry", "Arms up, heads down, and go!", "Now we [dive].",
                Seen(Place.Park, Bathes("panda", -500, Pose.Head, 1.05f, Ground), Bathes("fox", 20, Pose.Head, 1.05f, Ground)),
                Pool(Mood.Day, [], Dives("panda", -500, 150, .85f), Dives("fox", 60, 150, .85f, .3f), Splash(-365, -130, 500), Splash(195, -130, 500, .7f))),
        ];
        const string again = "Listen to the first sentence again.";
        // The problems here, the question pictures and the boards further down are three walks
        // over asked, matched by position alone. Another order in one of them would put the wrong
        // boards under a sentence.
        var part = new C12_L18_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                // The finished sentence comes first, the request to listen again second.
                // _replayText holds two empty strings to go with them, so keep the counts equal.
                string[] replies = [SentenceScenes.Whole(a.Other), again];
                // What is written already needs no subtitle, and none may lie on it.
                return new BigQuestion { _questionText = [""], _questionAudio = Spoken([a.One]), _answer = a.Name, _replayText = ["", ""], _replayAudio = Spoken(replies) };
            })],
        };
        // Among gets the right word, the row's number and the three others, so a question has four
        // boards, and each of them reports to part.OnButtonClick. The pool at night goes to
        // WithCounter as the closing picture.
        return WithCounter(On(Place.Park, Scene(part,
            new Approach { Enough = 0 },
            Later("QuizPanel", AsOne(asked.Select(a => Later(Asked(a.One, a.Other, a.Name, a.Waits, a.Then))))),
            Later("ButtonPanel", WithEachQuestion(asked.Select((a, i) => AsOne([Plank(720, -45, 44, 690), .. Among(a.Name, i, a.Others.Split(", ")).Select((word, n) => WordOnPost(word, n).Calls(part.OnButtonClick))])))))), part,
            Pool(Mood.Night, [Tower(), Friend("pip", 60, Pose.Count, 1.05f, -130), Friend("panda", 560, Pose.Sleep, .85f, -110)], Pic("🌙", 330, 400, 190), Pic("🦆", 330, -270, 300).Bobs(0, 14, .2f), Near("swell", 330, -370, 420), Bathes("fox", -400, Pose.Cheer, .82f, OnBoard).Meant()))
            .Ends("fox", "Twenty-one … twenty-two …");

        // It stands on its head, and Zarir looks out.
        static Node OpenHat(float x, float y, float size) => AsOne(
            Oval(0, 0, 560, 124, "#4A5070", "#2B3048"), Oval(0, 0, 400, 76, "#14172A"),
            Group("inside", 0, 262, 900, 600, new Mask(), Friend("zarir", 0, Pose.Cheer, .95f, -470).Meant()),
            Cut("M -200 0 A 200 38 0 0 0 200 0 L 168 290 Q 0 330 -168 290 Z", 0, "#3A3F58", "#1F2338"), Cut("M -193 60 Q 0 100 193 60 L 185 130 Q 0 170 -185 130 Z", 0, "#F2385F", "#C2234A"),
            Cut("M -280 0 A 280 62 0 0 0 280 0 L 200 0 A 200 38 0 0 1 -200 0 Z", 0, "#565D80", "#343A56")).At(x, y).Sized(size);

        // How Fox looked then.
        static Node Felt(float x, float y, Feeling feeling) => Group("felt", x, y, 250, 250, new Mask { Radius = 125 }, Box(0, 0, 250, 250, 125, "#FFFDF3", "#FFE9A8"), Friend("fox", 0, Pose.Stand, .75f, -300).Feels(feeling).Meant());

        // The group is moved by (-30, 70) and enlarged by 1.06, so the numbers in the table aren't
        // final places: x 100 lands at -30 + 106 = 76.
        static Node Seen(Place place, params IEnumerable<IPiece?> there) => View(place, 1.3f, 0, 110, Group("there", -30, 70, 0, 0, there).Sized(1.06f));

        // The words hang on a signpost.
        static Node WordOnPost(string word, int at)
        {
            // The boards hang at y 230, 65, -100 and -265. Each is 140 high, so the step of 165
            // leaves 25 between them. Pastels needs a colour for each index from 0 to 3.
            var board = AnswerButton(word, 720, 230 - at * 165, 430, 140, Pastels[at]);
            var (wood, name) = (board.Get<Shape>()!, board["text"].Get<Label>()!);
            (wood.Radius, wood.Lip, name.Color, name.Weight, board["text"].Position) = (34, 0, Color.Ink, 800, default);
            return board;
        }

        // The word lies in its gap as soon as it is found, and then it happens.
        static Node Asked(string first, string sentence, string word, Node waits, Node then)
        {
            // The gap is 62 × 6.7 = 415.4 wide whatever the word, so its width doesn't give the
            // answer away. The word may take 403 and stays inside. A line of 1800 leaves 30 at
            // each side of the paper.
            const float letters = 62;
            var line = Gapped($"{first} {sentence}", letters, letters * 6.7f, 1800);
            // First throws if the line has no child named "gap", so every row needs its square
            // brackets. The green word starts hidden and waits for the wiring below.
            var found = line.Children.First(c => c.Name == "gap").Add(Later(Text(word, letters, 0, 0, letters * 6.5f, color: Color.Green.Darker(.3f), weight: 800)));
            // The script takes its own word away as soon as it has been said.
            var right = Later("right", Text(word, letters, 0, 0, letters * 6.5f, color: Color.Clear));
            // Both helpers sit in "right" and act when it comes alive. This one changes the
            // picture from waits to then; the next has nothing to take away and only shows the
            // green word, which stays when the script clears its own colourless copy.
            right.Add(new ComesAlive { Waits = waits, Does = Later(then) });
            right.Add(new ComesAlive { Does = found });
            // Later pieces cover earlier ones, so the paper and the line on it come after both
            // pictures.
            return Group("question", 0, 0, 0, 0, waits, then, Panel("paper", 0, -455, 1860, 130, "#FFFDF5"), line.At(0, -455), right);
        }
    }
}
