using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the evening everybody says how it was, and the cards get their pictures back.
public sealed partial class C12_L18
{
    public Node V6()
    {
        static Node Room(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Evening), zoom, 0, 60, with);
        static Node Stands(string name, string who, float x, Pose pose, params IReadOnlyList<IPiece?> found) =>
            found.Count == 0 ? Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390)) : Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390), found);
        static Node FeetUp(Feeling feels) => AsOne(Pic("armchair", 0, -60, 720), Friend("mum", 0, Pose.Sit, .98f, -275).Feels(feels), Pic("scenery/stool", 0, -345, 310));
        Node fish = AsOne(Gapes(-330, 1), Gapes(400, -1)), cushion = Pic("cushion", 40, 110, 520).Turned(45).Floating(), kite = Pic("🪁", 640, 250, 280).Floating();
        static Node Gapes(float x, int looks, float size = .85f, float y = -400)
        {
            var fish = Friend("🐠", x, Pose.Head, size, y).Feels(Feeling.Surprised);
            return AsOne(looks > 0 ? fish.FacingRight() : fish, AsOne(Oval(0, 0, 84, 108, "#8C2347", "#5E1230"), Oval(0, -28, 54, 40, "#FF8FA3")).At(x + looks * 99 * size, y + 150 * size).Sized(size));
        }
        // They are larger than the cushion.
        static Node Ear(int side) => AsOne(Oval(side * 200 + 40, 110, 150, 210, "#FFD9BD", "#F2B08C"), Oval(side * 208 + 40, 104, 84, 130, "#F2A98C", "#E58F78")).Wobbles(4, .2f);
        static Node Fin(int side) => Oval(565 + side * 58, -262, 112, 190, "#FF7A3C", "#D9431F").Floating().Turned(side * -16).Bobs(side * 40, 0, .1f, 6);
        return By(new C12_L18_V6_Quiz(), () => AskOnPages(Place.LivingRoom, "owl",
            new("Who needs a ladder and a biscuit?", "Mei", View(new(Place.Garden, Mood.Evening), 1.4f, 0, 60, Near("oak", 620, 60, 1000), kite,
                Stands("Panda", "panda", -640, Pose.Stand), Stands("Mei", "mei", 120, Pose.Cry, View(new(Place.Garden, Mood.Evening), 1.4f, 0, 60, Near("oak", 620, 60, 1000), Pic("🪁", 440, 300, 250).Floating(),
                    Friend("jun", 720, Pose.Climb, .9f, -390), Friend("mei", 250, Pose.Cheer, 1.1f, -390),
                    Friend("bear", -540, Pose.SitOnTheGround, 1.4f, -390).Feels(Feeling.Yummy), Stretched("crumbs", -110, -345, 300, 100)))),
                "Jun's on the ladder, and Bear has eaten the biscuit."),
            new("Who's embarrassed behind a cushion?", "Jun", Room(1.5f,
                Stands("Mum", "mum", -620, Pose.Stand),
                Stands("Jun", "jun", 40, Pose.Stand, Friend("jun", 40, Pose.Stand, 1.15f, -390), Ear(-1), Ear(1)),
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
                    Bathes("panda", 0, Pose.Bow, 1.3f, -390), Pic("🫧", 90, 400, 200).Floating(), Pic("🫧", 420, 330, 240).Floating(),
                    Gapes(600, -1, 1.35f, -330), Fin(-1), Fin(1), Stroke("M -130 -20 L -180 -40 M -130 40 L -180 60 M 130 -20 L 180 -40 M 130 40 L 180 60", 16, Color.Yellow).At(565, -265),
                    Gapes(-640, 1, 1.2f, -330)))),
                "One of them is still clapping."))).After(new C12_L18_V6(),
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

    public Node V8()
    {
        const string opening = "Turn two cards. Do they belong together?", lost = "All cards overboard! Let's dry them and play again.";
        Word[] words =
        [
            Taught("disappointed", "No cake, and no candles!"),
            Taught("embarrassed", "Who has seen his hearts?"),
            Taught("jealous", "Five scoops, and she has one."),
            Taught("relieved", "Teddy is back!"),
        ];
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
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (4, new(365, 400), new(12, 16), new(200, 80));
        foreach (var word in table.AllBelow<Label>()) word.FontSize = 54;
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(2);
        foreach (var piece in Ships.Ship("🃏", each: 3)) scene.Add(piece);
        (scene["Ship"].Position, scene["Ship"].Zoom) = (new(-790, 90), .75f);
        return scene.ComesNear(Place.Beach, "🦦").After(new C12_L18_V8(),
            ([("🦦 sad", "My cards fell into the water. Every feeling has lost its picture!")],
                Pool(Mood.Day, [Friend("🦦", -420, Pose.Stand, 2.1f, -400)], Near("swell", -420, -160, 760), Pic("🃏", 160, -230, 300).Floating().Turned(20).Bobs(0, 40, .2f), Pic("🃏", 480, -130, 300).Floating().Turned(-30).Bobs(0, 40, .5f),
                    Pic("🃏", 760, -250, 280).Floating().Turned(10).Bobs(0, 40, .8f))));
    }

    public Node V9()
    {
        (string Name, string Others, string One, string Other, Node Waits, Node Then)[] asked =
        [
            ("disappointed", "amazed, dive", "The cinema is closed, and I've bought popcorn.", "I'm really [disappointed].",
                Seen(Place.Street, Pic("cinema", -60, 60, 800), Friend("bear", -560, Pose.Hold, 1.1f, holds: "🍿").Feels(Feeling.Sad)), 
                Seen(Place.Street, Pic("cinema", 60, 80, 620), Friend("bear", -440, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Sad), Pic("🍿", 120, -210, 330), Pic("🐦", 120, 20, 190).Floating().Bobs(0, -30, .2f))),
            ("embarrassed", "relieved, tremble", "My phone rang in the library.", "I was so [embarrassed]!",
                Seen(Place.Library, Friend("jun", -420, Pose.Phone, 1.2f).Feels(Feeling.Shy), Pic("🎶", 60, 200, 430).Floating()),
                Seen(Place.Library, Friend("jun", -500, Pose.Eyes, 1.2f).Feels(Feeling.Worried), Friend("owl", 40, Pose.Hush, .95f), Friend("panda", 370, Pose.Hush, .95f))),
            ("relieved", "jealous, nervous", "The keys were in my other pocket!", "I'm so [relieved]!",
                Seen(Place.Street, Friend("dad", -420, Pose.Hold, 1, holds: "🔑"), Pic("🚪", 160, -30, 640)),
                Seen(Place.Street, Pic("🚪", 200, -30, 640), Friend("dad", -520, Pose.Promise, 1.05f).Feels(Feeling.Content), Pic("💨", -230, 130, 230).Floating().Moves(-190, 130, .2f, .8f),
                    Pic("rubber-duck", -190, -270, 190).Comes(.1f), Pic("🍌", 30, -280, 180).Comes(.3f))),
            ("amazed", "worry, disappointed", "A rabbit came out of the hat, and then Zarir did.", "We were [amazed]!",
                Seen(Place.Theatre, Friend("🐇", -560, Pose.Sit, 1), OpenHat(40, -70, 1)),
                Seen(Place.Theatre, Friend("mei", -640, Pose.Head, 1.15f).Feels(Feeling.Surprised), Friend("bear", -210, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🐋", 240, 300, 400).Floating().Comes(.1f), OpenHat(240, -130, .78f))),
            ("jealous", "relieved, feel", "Her balloon is bigger than mine.", "I'm a little [jealous].",
                Seen(Place.Party, Friend("mei", -60, Pose.Stand, .9f), Pic("🎈", 230, 120, 520).Floating(), Friend("rabbit", -560, Pose.Hold, 1, holds: "🎈").Feels(Feeling.Angry)),
                Seen(Place.Party, Friend("rabbit", -500, Pose.Hold, 1.12f, holds: "🎈").Feels(Feeling.Angry), Pic("🎈", 190, 270, 380).Floating().Bobs(0, 40, .2f), Friend("mei", 120, Pose.Cheer, .65f, -210).Meant().Bobs(0, 40, .2f))),
            ("nervous", "proud, jealous", "My song is next, and I've forgotten how it begins.", "I'm [nervous]!",
                Seen(Place.Theatre, Friend("jun", -260, Pose.Knees, 1.25f).Feels(Feeling.Worried).Trembles(), Pic("🎤", 200, -40, 420)), 
                Seen(Place.Theatre, Friend("jun", -400, Pose.Hold, 1.2f, holds: "🍌").Feels(Feeling.Worried).Trembles(), Friend("mouse", 190, Pose.Hold, 1, holds: "🎤"))),
            ("tremble", "dive, worry", "It's cold, and my knees make music.", "I [tremble].",
                Seen(Place.Snow, Freezes(-260, 1.2f), Pic("🎵", 200, 150, 330).Floating()), Seen(Place.Snow, Freezes(-440, 1.25f), Pic("⛄", 190, -70, 620).Trembles())),
            ("feel", "worry, tremble", "You were on the high board!", "How did you [feel]?",
                Seen(Place.Park, Pic(Board, -130, 60, 760), Friend("pip", -640, Pose.Ask, .95f).FacingRight(), Bathes("fox", 300, Pose.Stand, .95f, Ground)),
                Seen(Place.Park, Friend("pip", -640, Pose.Ask, 1.1f).FacingRight(), Bathes("fox", 0, Pose.Promise, 1.15f, Ground), Pic("😱", -290, 300, 200).Floating().Comes(.1f), Pic("😅", 300, 250, 200).Floating().Comes(.3f), Pic("🤩", 330, 0, 200).Floating().Comes(.5f))),
            ("worry", "jealous, amazed", "It looks higher than it is.", "So please don't [worry].",
                Seen(Place.Park, Pic(Board, 60, 60, 860), Friend("mouse", -560, Pose.Knees, 1.1f).Feels(Feeling.Worried)), Seen(Place.Park, Pic(Board, 120, -130, 460), Friend("mouse", 180, Pose.Cheer, .65f, 10).Meant(), Friend("bear", -420, Pose.Wave, 1.25f).FacingRight())),
            ("dive", "tremble, jealous", "Hold your arms over your head, and go!", "That's how you [dive].",
                Seen(Place.Park, Bathes("panda", -500, Pose.Head, 1.05f, Ground), Bathes("fox", 20, Pose.Head, 1.05f, Ground)),
                Pool(Mood.Day, [], Dives("panda", -500, 150, .85f), Dives("fox", 60, 150, .85f, .3f), Splash(-365, -130, 500), Splash(195, -130, 500, .7f))),
        ];
        const string again = "Listen to the first sentence again.";
        var part = new C12_L18_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                string[] replies = [SentenceScenes.Whole(a.Other), again];
                // What is written already needs no subtitle, and none may lie on it.
                return new BigQuestion { _questionText = [""], _questionAudio = Spoken([a.One]), _answer = a.Name, _replayText = ["", ""], _replayAudio = Spoken(replies) };
            })],
        };
        return WithCounter(On(Place.Park, Scene(part,
            new Approach { Enough = 0 },
            Later("QuizPanel", AsOne(asked.Select(a => Later(Asked(a.One, a.Other, a.Name, a.Waits, a.Then))))),
            Later("ButtonPanel", WithEachQuestion(asked.Select((a, i) => AsOne([Plank(720, -45, 44, 690), .. Among(a.Name, i, a.Others.Split(", ")).Select((word, n) => WordOnPost(word, n).Calls(part.OnButtonClick))])))))), part,
            Pool(Mood.Night, [Tower(), Friend("pip", 130, Pose.Count, 1.05f, -130), Friend("panda", 660, Pose.Sleep, .9f, -110)], Pic("🌙", 330, 400, 190).Floating(), Pic("🦆", 330, -270, 300).Floating().Bobs(0, 14, .2f), Near("swell", 330, -370, 420), Bathes("fox", -400, Pose.Cheer, .82f, OnBoard).Meant()))
            .Ends("fox", "Twenty-one … twenty-two …");

        // It stands on its head, and Zarir looks out.
        static Node OpenHat(float x, float y, float size) => AsOne(
            Oval(0, 0, 560, 124, "#4A5070", "#2B3048"), Oval(0, 0, 400, 76, "#14172A"),
            Group("inside", 0, 262, 900, 600, new Mask(), Friend("zarir", 0, Pose.Cheer, .95f, -470).Meant()),
            Cut("M -200 0 A 200 38 0 0 0 200 0 L 168 290 Q 0 330 -168 290 Z", 0, "#3A3F58", "#1F2338"), Cut("M -193 60 Q 0 100 193 60 L 185 130 Q 0 170 -185 130 Z", 0, "#F2385F", "#C2234A"),
            Cut("M -280 0 A 280 62 0 0 0 280 0 L 200 0 A 200 38 0 0 1 -200 0 Z", 0, "#565D80", "#343A56")).At(x, y).Sized(size);

        // With a blue nose, from which an icicle hangs.
        static Node Freezes(float x, float size) => AsOne(
            Friend("fox", x, Pose.Knees, size).Feels(Feeling.Effort).OnFace(AsOne(Cut("M -22 0 L 22 0 L 0 110 Z", 6, "#E8F7FF", "#9CD4F7").At(0, -20), Oval(0, 0, 84, 64, "#7CC4FF", "#2F78D0")), .22f, .95f),
            Stroke("M -30 -70 Q 10 -35 -30 0 T -30 70", 16, Color.Blue).At(x - 190 * size, -270), Stroke("M 30 -70 Q -10 -35 30 0 T 30 70", 16, Color.Blue).At(x + 190 * size, -270)).Trembles();

        static Node Seen(Place place, params IEnumerable<IPiece?> there) => View(new(place), 1.3f, 0, 110, Group("there", -30, 70, 0, 0, there).Sized(1.06f));

        // The words hang on a signpost.
        static Node WordOnPost(string word, int at)
        {
            var board = AnswerButton(word, 720, 220 - at * 195, 430, 150, Pastels[at]);
            var (wood, name) = (board.Get<Shape>()!, board["text"].Get<Label>()!);
            (wood.Radius, wood.Lip, name.Color, name.Weight, board["text"].Position) = (34, 0, Color.Ink, 800, default);
            return board;
        }

        // The word lies in its gap as soon as it is found, and then it happens.
        static Node Asked(string first, string sentence, string word, Node waits, Node then)
        {
            var letters = Math.Clamp(3320f / (first.Length + sentence.Length - word.Length + 11), 48, 62);
            var line = Gapped($"{first} {sentence}", letters, letters * 6.7f, 1800);
            var found = line.Children.First(c => c.Name == "gap").Add(Later(Text(word, letters, 0, 0, letters * 6.5f, color: Color.Green.Darker(.3f), weight: 800)));
            // The script takes its own word away as soon as it has been said.
            var right = Later("right", Text(word, letters, 0, 0, letters * 6.5f, color: Color.Clear));
            right.Add(new ComesAlive { Waits = waits, Does = Later(then) });
            right.Add(new ComesAlive { Does = found });
            return Group("question", 0, 0, 0, 0, waits, then, Panel("paper", 0, -455, 1860, 130, "#FFFDF5"), line.At(0, -455), right);
        }
    }
}
