/*
 * Builds three playable scenes, each returned as a tree of nodes: a picture quiz about who did
 * what, a memory game with four feelings, and ten sentences with a gap for a word from a signpost.
 * Each method prepares its pictures or data, passes them with a script object to shared builders
 * such as AskOnPages, Memory and Scene, and then adds the talk or closing picture. The methods
 * keep no state between calls. Much is tied together by strings and order: answers must match the
 * names of spots, lookups the names of nodes, and questions, pictures and buttons must run in
 * step.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the evening everybody says how it was, and the cards get their pictures back.
public sealed partial class C12_L18
{
    /// <summary>
    /// Four questions, each with an answer that is the name of a Spot in its own picture. Only that
    /// Spot gets further pieces to show once it is found; the wrong ones get none. Rename a Spot
    /// and its question's answer together.
    /// </summary>
    public Node V6()
    {
        // Fixes place, mood and camera height, so the indoor pictures differ only in zoom and in
        // what stands there.
        static Node Room(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Evening), zoom, 0, 60, with);
        // One x places both the Spot and the figure in it, so they can't drift apart. Without
        // further pieces Spot is called without that argument, so a wrong figure hands over
        // nothing instead of an empty list.
        static Node Stands(string name, string who, float x, Pose pose, params IReadOnlyList<IPiece?> found) =>
            found.Count == 0 ? Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390)) : Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390), found);
        // Mum is drawn twice through this, first content and then asleep, so armchair, stool and
        // position stay the same and only her face changes. The stool comes last because it stands
        // in front of her.
        static Node FeetUp(Feeling feels) => AsOne(Pic("armchair", 0, -60, 720), Friend("mum", 0, Pose.Sit, .98f, -275).Feels(feels), Pic("scenery/stool", 0, -345, 310));
        // The ladder and the biscuit need names because the picture and its Instead pieces must
        // point to the very same nodes; a second Pic with equal numbers would be another node.
        // AsOne joins crumbs and biscuit, so one Instead covers both.
        Node fish = AsOne(Gapes(-330, 1), Gapes(400, -1)), cushion = Pic("cushion", 40, 110, 520).Turned(45).Floating(), kite = Pic("🪁", 640, 250, 280).Floating(), ladder = Pic("🪜", -250, -90, 620), biscuit = AsOne(Stretched("crumbs", 430, -370, 260, 80), Pic("🍪", 430, -320, 150));
        // Draws a surprised fish with an open mouth. The sign of looks does two things: it turns
        // the fish to the right when positive, and it moves the mouth to that side. Pass 1 or -1:
        // with 0 the mouth would sit in the middle of the fish, and a larger number would push it
        // off the face.
        static Node Gapes(float x, int looks, float size = .85f, float y = -400)
        {
            var fish = Friend("🐠", x, Pose.Head, size, y).Feels(Feeling.Surprised);
            // The mouth's offsets of 99 and 150 grow with size, so it stays on the face at each
            // scale. For Gapes(-330, 1) with size .85 it lies at x = -330 + 84.15 = -245.85 and y
            // = -400 + 127.5 = -272.5. The smaller pink oval must follow the dark one, or it would
            // be covered.
            return AsOne(looks > 0 ? fish.FacingRight() : fish, AsOne(Oval(0, 0, 84, 108, "#8C2347", "#5E1230"), Oval(0, -28, 54, 40, "#FF8FA3")).At(x + looks * 99 * size, y + 150 * size).Sized(size));
        }
        // The eight pages of talk given to After hold what the four questions build on: Panda's
        // dive, Mei's kite in the tree, Jun's cushion and Mum's armchair. Change a page and its
        // question together. In the second picture Jun's found pieces repeat his figure with the
        // same numbers, so he stays in place when his ears appear.
        return By(new C12_L18_V6_Quiz(), () => AskOnPages(Place.LivingRoom, "owl",
            new("Who needs a ladder and a biscuit?", "Mei", View(new(Place.Garden, Mood.Evening), 1.4f, 0, 60, Near("oak", 620, 60, 1000), kite, ladder, biscuit,
                Stands("Panda", "panda", -640, Pose.Stand), Stands("Mei", "mei", 120, Pose.Cry, new Instead { of = ladder }, new Instead { of = biscuit }, View(new(Place.Garden, Mood.Evening), 1.4f, 0, 60, Near("oak", 620, 60, 1000), Pic("🪁", 440, 300, 250).Floating(),
                    Friend("jun", 720, Pose.Climb, .9f, -390), Friend("mei", 250, Pose.Cheer, 1.1f, -390),
                    Friend("bear", -540, Pose.SitOnTheGround, 1.4f, -390).Feels(Feeling.Yummy), Stretched("crumbs", -110, -345, 300, 100)))),
                "Jun's on the ladder, and Bear has eaten the biscuit."),
            new("Who's embarrassed behind a cushion?", "Jun", Room(1.5f,
                Stands("Mum", "mum", -620, Pose.Stand),
                Stands("Jun", "jun", 40, Pose.Stand, Friend("jun", 40, Pose.Stand, 1.15f, -390), Ear(40, -1), Ear(40, 1)),
                cushion, Stands("Panda", "panda", 660, Pose.Stand)),
                "We can still see your ears, Jun!"),
            new("Who counted all of us and then put up her feet?", "Mum", Room(1.3f,
                Stands("Mei", "mei", -660, Pose.Stand),
                Spot("Mum", 0, -60, 620, 700, FeetUp(Feeling.Content), AsOne(FeetUp(Feeling.Asleep), Pic("💤", 310, 300, 240).Floating().Comes(.2f))),
                Stands("Jun", "jun", 680, Pose.Stand)),
                "Shh! She's asleep already."),
            new("Who made the fish open their mouths?", "Panda", Pool(Mood.Evening, [],
                Spot("Mei", -640, 40, 400, 480, Friend("mei", -640, Pose.Stand, .95f, -130)),
                Spot("Jun", 680, 40, 400, 480, Friend("jun", 680, Pose.Stand, .95f, -130)), fish,
                // Nobody down there has ever seen such a thing.
                Spot("Panda", 40, 40, 420, 500, Bathes("panda", 40, Pose.Cheer, .95f, -130), View(new(Place.UnderSea), 1.3f, 0, 60,
                    Friend("panda", -60, Pose.Head, 1.3f, -390).Wears(Clothes.Pyjamas | Clothes.TShirt).Feels(Feeling.Surprised), Pic("🫧", 260, 400, 200).Floating(),
                    Gapes(560, -1, 1.6f, -380), Pic("🥽", 500, 30, 330).Floating(),
                    Gapes(-660, 1, 1.2f, -330)))),
                "Hey! That fish is wearing my goggles!"))).After(new C12_L18_V6(),
            ([("owl friendly", "How did you feel today?")], Room(1.4f, Table(480, -390, 800, 240), Pic("tea", 310, -20, 290).Floating(), Pic("tea", 650, -20, 290).Floating(), Friend("owl", -340, Pose.Hold, 1.45f, -390, "🫖"))),
            ([("panda happy", "I dived, and the fish were amazed.")], View(new(Place.UnderSea), 1.5f, 0, 60, Dives("panda", -330, 120, 1.35f), Pic("🫧", 60, 360, 240).Floating(), Friend("🐠", 500, Pose.Head, 1.7f, -390).Feels(Feeling.Surprised))),
            ([("owl", "And you, Mei?")], Room(1.8f, Friend("mei", -420, Pose.SitOnTheGround, 1.5f, -390), Pic("tea", -20, -290, 240), Friend("owl", 460, Pose.Hold, 1.3f, -390, "🫖"))),
            ([("mei sad", "Disappointed. My kite is in a tree.")], View(new(Place.Hills), 1.3f, 0, 60, Near("oak", 430, 60, 1060), Pic("🪁", 440, 250, 330).Floating().Wobbles(8, .3f), Friend("mei", -420, Pose.SitOnTheGround, 1.6f, -390))),
            ([("owl", "And Jun?")], Room(1.8f, Friend("owl", -380, Pose.Point, 1.45f, -390).FacingRight(), Friend("jun", 440, Pose.Stand, 1.2f, -390), Pic("cushion", 440, 110, 460).Floating())),
            ([("jun shy", "I was so nervous that I said \"good night\" at noon.")], View(new(Place.Classroom), 1.4f, 0, 60, Clock(12, 0, 60, 270, 330), Friend("jun", -440, Pose.Mouth, 1.5f, -390), Friend("owl", 560, Pose.Laugh, 1.3f, -390))),
            ([("owl laughs", "And you, Mum?")], Room(1.6f, Friend("owl", -420, Pose.Laugh, 1.45f, -390), Pic("armchair", 420, -60, 820), Friend("mum", 420, Pose.Sit, 1.1f, -320))),
            ([("mum content", "Relieved. You're all at home.")],
                Room(1.3f, Pic("armchair", 0, -60, 820), Friend("mum", 0, Pose.Sit, 1.1f, -320), Friend("jun", -600, Pose.Cheer, 1, -390), Friend("mei", 600, Pose.Cheer, 1, -390),
                    Pic("💗", 330, 350, 220).Floating().Comes(.2f))));
    }

    // Jun's ears are larger than whatever he hides behind.
    static Node Ear(float x, int side) => AsOne(Oval(x + side * 200, 110, 150, 210, "#FFD9BD", "#F2B08C"), Oval(x + side * 208, 104, 84, 130, "#F2A98C", "#E58F78")).Wobbles(4, .2f);

    /// <summary>
    /// Lets Memory build the whole game first and then rearranges the finished scene through its
    /// named nodes. Each change below therefore has to come after that call.
    /// </summary>
    public Node V8()
    {
        // Both sentences are used twice, as written text and as the otter's speech. As constants
        // they can't come to differ.
        const string opening = "Turn two cards. Do they belong together?", lost = "All cards overboard! Let's dry them and play again.";
        // None of the sentences contains its own word, so a sentence doesn't give its card away.
        // Keep to that when changing one.
        Word[] words =
        [
            Taught("disappointed", "No cake, and no candles!"),
            Taught("embarrassed", "Who has seen his hearts?"),
            Taught("jealous", "Five scoops, and she has one."),
            Taught("relieved", "Teddy is back!"),
        ];
        // The script is made before the scene because Memory receives it, and it is asked for its
        // picture cards again further down.
        var part = new C12_L18_V8_CardQuiz
        {
            wrongMaxCount = 27,
            startText = opening,
            startAudio = Spoken(opening, "🦦"),
            shipDownText = lost,
            shipDownAudio = Spoken(lost, "🦦"),
        };
        var scene = Memory(words, part: part);
        // The ship needs room at the left.
        var table = scene["cards"];
        // The grid must exist on the "cards" node, otherwise the next line fails on null. Four
        // cells of 365 and three gaps of 12 make a row 1496 wide, and moving the table to x = 200
        // leaves the left side to the ship at -790.
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (4, new(365, 400), new(12, 16), new(200, 80));
        // Reaches the labels at whatever depth they lie below the table, so one size holds for the
        // words on the cards.
        foreach (var word in table.AllBelow<Label>()) word.FontSize = 54;
        // The initializer above doesn't set cardImageItems, so read it only after Memory has had
        // the script. The picture is reached by name, through "face" and then "Image".
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(2);
        // The pieces go in first because the ship is then looked up by its name in the scene, to
        // be moved and made smaller.
        foreach (var piece in Ships.Ship("🃏", each: 3)) scene.Add(piece);
        (scene["Ship"].Position, scene["Ship"].Zoom) = (new(-790, 90), .75f);
        return scene.ComesNear(Place.Beach, "🦦").After(new C12_L18_V8(),
            ([("🦦 sad", "My cards fell into the water. Every feeling has lost its picture!")],
                Pool(Mood.Day, [Friend("🦦", -420, Pose.Stand, 2.1f, -400)], Near("swell", -420, -160, 760), Pic("🃏", 160, -230, 300).Floating().Turned(20).Bobs(0, 40, .2f), Pic("🃏", 480, -130, 300).Floating().Turned(-30).Bobs(0, 40, .5f),
                    Pic("🃏", 760, -250, 280).Floating().Turned(10).Bobs(0, 40, .8f))));
    }

    /// <summary>
    /// One row holds everything for one question. Name is the answer and must be the word in
    /// brackets in Other, which becomes the gap. Others holds two wrong words, parted by a comma
    /// and a space, since Split looks for exactly that. Waits is the picture before the answer and
    /// Then the one after it. To add a question, add a row: script, pictures and boards are all
    /// made from this array.
    /// </summary>
    public Node V9()
    {
        (string Name, string Others, string One, string Other, Node Waits, Node Then)[] asked =
        [
            ("disappointed", "amazed, dive", "The cinema is closed.", "I'm so [disappointed].",
                Seen(Place.Street, Pic("cinema", -60, 60, 800), Friend("bear", -560, Pose.Hold, 1.1f, holds: "🍿").Feels(Feeling.Sad)),
                Seen(Place.Street, Pic("cinema", 60, 80, 620), Friend("bear", -440, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Sad), Pic("🍿", 120, -210, 330), Pic("🐦", 120, 20, 190).Floating().Bobs(0, -30, .2f))),
            ("embarrassed", "relieved, tremble", "My phone rang in the library.", "I'm so [embarrassed]!",
                Seen(Place.Library, Blushes(Friend("jun", -530, Pose.Mouth, 1.08f)), Table(-180, Ground, 340, 200), Pic("📱", -180, -50, 200).Wobbles(12, .1f), Pic("🎶", -180, 210, 260).Floating(), Friend("owl", 90, Pose.Hush, .88f), Friend("panda", 345, Pose.Hush, .88f)),
                Seen(Place.Library, Friend("jun", -440, Pose.Stand, 1.2f), Ear(-440, -1), Ear(-440, 1), Pic("📕", -440, 80, 520).Floating(), Friend("owl", 20, Pose.Laugh, .95f), Friend("panda", 325, Pose.Laugh, .95f))),
            ("relieved", "jealous, nervous", "The keys were in my other pocket!", "I'm so [relieved]!",
                Seen(Place.Street, Pic("scenery/cottage", 210, 40, 760), Friend("dad", -460, Pose.Hold, 1.05f, holds: "🔑").Feels(Feeling.Content), Pic("💨", -150, 130, 230).Floating().Moves(-110, 130, .2f, .8f)),
                Seen(Place.Street, Pic("scenery/cottage", 260, 40, 760), Friend("dad", -500, Pose.Hold, 1.05f, holds: "🔑").Feels(Feeling.Laughs), Pic("rubber-duck", -170, -270, 190).Comes(.1f), Pic("🍌", 40, -280, 180).Comes(.3f))),
            ("amazed", "worry, disappointed", "Zarir came out of the hat!", "We're [amazed]!",
                Seen(Place.Theatre, Friend("mei", -590, Pose.Head, 1.05f).Feels(Feeling.Surprised), Friend("bear", -190, Pose.Head, 1.05f).Feels(Feeling.Surprised), OpenHat(230, -90, .86f)),
                Seen(Place.Theatre, Friend("mei", -590, Pose.Head, 1.05f).Feels(Feeling.Surprised), Friend("bear", -180, Pose.Head, 1.05f).Feels(Feeling.Surprised), Pic("🐋", 240, 300, 400).Floating().Comes(.1f), OpenHat(240, -130, .78f))),
            ("jealous", "relieved, feel", "Her balloon is bigger than mine.", "I'm [jealous].",
                Seen(Place.Party, Envies(Friend("rabbit", -520, Pose.Hold, 1.1f, holds: "🎈")), Pic("🎈", 280, 200, 560).Floating(), Friend("mei", 60, Pose.Wave, .9f).FacingRight()),
                Seen(Place.Party, Envies(Friend("rabbit", -500, Pose.Hold, 1.12f, holds: "🎈")), Pic("🎈", 190, 270, 380).Floating().Bobs(0, 40, .2f), Friend("mei", 120, Pose.Cheer, .65f, -210).Meant().Bobs(0, 40, .2f))),
            ("nervous", "proud, jealous", "My song is next.", "I'm so [nervous]!",
                Seen(Place.Theatre, Friend("jun", -260, Pose.Knees, 1.25f).Feels(Feeling.Worried).Trembles(), Pic("🎤", 200, -40, 420)),
                Seen(Place.Theatre, Friend("jun", -400, Pose.Hold, 1.2f, holds: "🍌").Feels(Feeling.Worried).Trembles(), Friend("mouse", 190, Pose.Hold, 1, holds: "🎤"))),
            ("tremble", "dive, worry", "It's cold, and my knees make music.", "I [tremble].",
                Seen(Place.Snow, Freezes(-260, 1.2f), Pic("🎵", 200, 150, 330).Floating()), Seen(Place.Snow, Freezes(-440, 1.25f), Pic("⛄", 190, -70, 620).Trembles())),
            ("feel", "worry, tremble", "You were on the high board!", "How did you [feel]?",
                Seen(Place.Park, Pic(Board, -130, 60, 760), Friend("pip", -640, Pose.Ask, .95f).FacingRight(), Bathes("fox", 300, Pose.Stand, .95f, Ground)),
                Seen(Place.Park, Friend("pip", -640, Pose.Ask, 1.1f).FacingRight(), Bathes("fox", -120, Pose.Count, 1.15f, Ground), Felt(290, 280, Feeling.Scared).Comes(.1f), Felt(290, 20, Feeling.Worried).Comes(.3f), Felt(290, -240, Feeling.Happy).Comes(.5f))),
            ("worry", "jealous, amazed", "It looks higher than it is.", "Please don't [worry].",
                Seen(Place.Park, Pic(Board, 60, 60, 860), Friend("mouse", -560, Pose.Knees, 1.1f).Feels(Feeling.Worried)), Seen(Place.Park, Pic(Board, 120, -130, 460), Friend("mouse", 180, Pose.Cheer, .65f, 10).Meant(), Friend("bear", -400, Pose.Wave, 1.12f).FacingRight())),
            ("dive", "tremble, jealous", "Arms up, heads down, and go!", "Now we [dive].",
                Seen(Place.Park, Bathes("panda", -500, Pose.Head, 1.05f, Ground), Bathes("fox", 20, Pose.Head, 1.05f, Ground)),
                Pool(Mood.Day, [], Dives("panda", -500, 150, .85f), Dives("fox", 60, 150, .85f, .3f), Splash(-365, -130, 500), Splash(195, -130, 500, .7f))),
        ];
        // The second reply is the same for each question, so it stands outside the rows.
        const string again = "Listen to the first sentence again.";
        // The problems are made from asked in its own order, as are the pictures and the boards
        // below, so the same index means the same question in all three. Sorting or filtering one
        // of them alone would put the wrong words beside a sentence.
        var part = new C12_L18_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                // The order counts: the row's own sentence first, the request to listen again
                // second. _replayText has two entries to go with these two recordings, so a third
                // reply would need a third entry there.
                string[] replies = [SentenceScenes.Whole(a.Other), again];
                // What is written already needs no subtitle, and none may lie on it.
                return new BigQuestion { _questionText = [""], _questionAudio = Spoken([a.One]), _answer = a.Name, _replayText = ["", ""], _replayAudio = Spoken(replies) };
            })],
        };
        // Each question gets its own plank with three boards, the answer and the two wrong words,
        // mixed by Among, which is also given the question's index. The boards report to
        // part.OnButtonClick, so part must exist before them.
        return WithCounter(On(Place.Park, Scene(part,
            new Approach { Enough = 0 },
            Later("QuizPanel", AsOne(asked.Select(a => Later(Asked(a.One, a.Other, a.Name, a.Waits, a.Then))))),
            Later("ButtonPanel", WithEachQuestion(asked.Select((a, i) => AsOne([Plank(720, -45, 44, 690), .. Among(a.Name, i, a.Others.Split(", ")).Select((word, n) => WordOnPost(word, n).Calls(part.OnButtonClick))])))))), part,
            Pool(Mood.Night, [Tower(), Friend("pip", 60, Pose.Count, 1.05f, -130), Friend("panda", 560, Pose.Sleep, .85f, -110)], Pic("🌙", 330, 400, 190).Floating(), Pic("🦆", 330, -270, 300).Floating().Bobs(0, 14, .2f), Near("swell", 330, -370, 420), Bathes("fox", -400, Pose.Cheer, .82f, OnBoard).Meant()))
            .Ends("fox", "Twenty-one … twenty-two …");

        // It stands on its head, and Zarir looks out.
        static Node OpenHat(float x, float y, float size) => AsOne(
            Oval(0, 0, 560, 124, "#4A5070", "#2B3048"), Oval(0, 0, 400, 76, "#14172A"),
            Group("inside", 0, 262, 900, 600, new Mask(), Friend("zarir", 0, Pose.Cheer, .95f, -470).Meant()),
            Cut("M -200 0 A 200 38 0 0 0 200 0 L 168 290 Q 0 330 -168 290 Z", 0, "#3A3F58", "#1F2338"), Cut("M -193 60 Q 0 100 193 60 L 185 130 Q 0 170 -185 130 Z", 0, "#F2385F", "#C2234A"),
            Cut("M -280 0 A 280 62 0 0 0 280 0 L 200 0 A 200 38 0 0 1 -200 0 Z", 0, "#565D80", "#343A56")).At(x, y).Sized(size);

        // How Fox looked then.
        static Node Felt(float x, float y, Feeling feeling) => Group("felt", x, y, 250, 250, new Mask { Radius = 125 }, Box(0, 0, 250, 250, 125, "#FFFDF3", "#FFE9A8"), Friend("fox", 0, Pose.Stand, .75f, -300).Feels(feeling).Meant());

        // With a blue nose, from which an icicle hangs.
        static Node Freezes(float x, float size) => AsOne(
            Friend("fox", x, Pose.Knees, size).Feels(Feeling.Effort).OnFace(AsOne(Cut("M -22 0 L 22 0 L 0 110 Z", 6, "#E8F7FF", "#9CD4F7").At(0, -20), Oval(0, 0, 84, 64, "#7CC4FF", "#2F78D0")), .22f, .95f),
            Stroke("M -30 -70 Q 10 -35 -30 0 T -30 70", 16, Color.Blue).At(x - 190 * size, -270), Stroke("M 30 -70 Q -10 -35 30 0 T 30 70", 16, Color.Blue).At(x + 190 * size, -270)).Trembles();

        // Pieces are placed in a group that is moved and enlarged, so the numbers in the rows
        // aren't those of the view: x = -500 lands at -30 - 530 = -560. The last picture of "dive"
        // uses Pool instead and isn't shifted like this.
        static Node Seen(Place place, params IEnumerable<IPiece?> there) => View(new(place), 1.3f, 0, 110, Group("there", -30, 70, 0, 0, there).Sized(1.06f));

        // The words hang on a signpost.
        static Node WordOnPost(string word, int at)
        {
            // The boards hang 195 apart and are 150 high, which leaves 45 between them: at = 0, 1
            // and 2 give y = 220, 25 and -170. Pastels is read with the same index, so it needs a
            // colour for each board.
            var board = AnswerButton(word, 720, 220 - at * 195, 430, 150, Pastels[at]);
            // AnswerButton must supply a Shape and a "text" node with a Label, or this fails on
            // null. The text is put back to the board's own origin.
            var (wood, name) = (board.Get<Shape>()!, board["text"].Get<Label>()!);
            (wood.Radius, wood.Lip, name.Color, name.Weight, board["text"].Position) = (34, 0, Color.Ink, 800, default);
            return board;
        }

        // The word lies in its gap as soon as it is found, and then it happens.
        static Node Asked(string first, string sentence, string word, Node waits, Node then)
        {
            // Line, gap and word are measured from this one size. The gap is 62 × 6.7 = 415.4 wide
            // and the word gets 62 × 6.5 = 403, so it fits inside with a little to spare.
            const float letters = 62;
            var line = Gapped($"{first} {sentence}", letters, letters * 6.7f, 1800);
            // First throws when the line has no child called "gap", so a sentence without brackets
            // stops the scene from being built.
            var found = line.Children.First(c => c.Name == "gap").Add(Later(Text(word, letters, 0, 0, letters * 6.5f, color: Color.Green.Darker(.3f), weight: 800)));
            // The script takes its own word away as soon as it has been said.
            var right = Later("right", Text(word, letters, 0, 0, letters * 6.5f, color: Color.Clear));
            // The node called then is also put into the group below. It must be the same one in
            // both places, or the answer would wake a picture that isn't in the scene.
            right.Add(new ComesAlive { Waits = waits, Does = Later(then) });
            // The green word gets a ComesAlive of its own, without Waits, because no other node
            // gives way to it.
            right.Add(new ComesAlive { Does = found });
            // Later pieces cover earlier ones, so the paper follows both pictures and the line
            // follows the paper. Paper and line share y = -455, and the line's 1800 stays within
            // the paper's 1860.
            return Group("question", 0, 0, 0, 0, waits, then, Panel("paper", 0, -455, 1860, 130, "#FFFDF5"), line.At(0, -455), right);
        }
    }
}
