/*
 * Builds two games: V7, where Mum or Dad asks for one of six things in the bird's tree, and V8,
 * where ten words are spelled letter by letter. Both begin with a table that has one row for each
 * question, and the quiz pictures and questions are made from its rows in the same order. V7 makes
 * its cards once and shares them between the scene and the questions, so that a right answer can
 * clear them away. In V8 one text node holds what has been written so far, and the part, the
 * letter places and the word pictures are all tied to its label.
 */
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

// What everybody needs in the morning, and ten words from one breakfast.
public sealed partial class C7_L01
{
    // The bird wants a larger nest, and has taken all that lay about in the house.
    public Node V7()
    {
        (string Name, Sprite Picture, string Mum, string Dad)[] things =
        [
            ("towel", "towel", "Thank you, I'm dry.", "I have one already."),
            ("razor", "🪒", "Me? I have no beard!", "Careful! Not now."),
            ("lipstick", PictureOf("lipstick"), "Yes, it's mine, but not now.", "Never again, thank you!"),
            ("comb", "🪮", "My hair is fine, I think.", "My hair can wait."),
            ("tea", Tea, "That's for later.", "Help! That's Mum's."),
            ("coffee", Coffee, "Oh no, not again!", "Good idea, but first the other thing."),
        ];
        // These same nodes go into the scene and into each question's list of what gives way. A
        // second copy in either place would leave the tree standing in front of the closing
        // picture.
        Node[] tree =
        [
            Stroke("M 930 620 Q 860 100 960 -620", 190, "#A9704A", "#6E4630"),
            Stroke("M 900 -40 Q 500 10 -190 -30", 54, "#B97B4B", "#8A5838"), Stroke("M 900 310 Q 500 350 -190 320", 54, "#B97B4B", "#8A5838"),
            Near("cherry bough", 640, 500, 900), Near("cherry bough", -60, 480, 560).Mirrored(),
            // Her nest is still empty.
            Friend("🐦", -150, Pose.Cheer, .55f, 90).Floating(), Pic("🪹", -150, 90, 300).Floating(),
        ];
        // Two rows of three: x is 130, 420 or 710, and the row changes after the third. Tea,
        // number 4, starts at 420, -165. The names must be those in the Thing column of the
        // questions.
        Node[] cards = [.. things.Select((t, i) => Findable(t.Name, t.Picture, 130 + i % 3 * 290, i < 3 ? 190 : -165, 290))];
        // One order for each question, with digits that count the rows of things. In "315402" the
        // towel, 0, is fifth and lies at 420, -165. Over the six questions the right thing lies
        // once in each of the six places, so its place gives nothing away.
        Reorder(cards, 0, "315402", "401235", "534201", "512043", "240513", "145320");
        // Hides the class's own Mum, who sits asleep at breakfast. This one stands on the left,
        // clear of the cards, and has no red nose yet.
        static Node Mum(Pose pose = Pose.Stand) => Friend("mum", -560, pose, 1.45f, -760);
        // Stands where Mum stands, so the two can take turns between questions. He wears Twigs,
        // because the bird is out looking for a nest.
        static Node Dad(Pose pose = Pose.Stand) => Nested(Friend("dad", -560, pose, 1.4f, -760), Twigs);
        (string Who, string Line, string Thing, string Reply, Node Before, Node After)[] asked =
        [
            ("mum", "Brrr! I need something big and soft.", "towel", "Ah, that's better.",
                Mum(Pose.Shoulders).Trembles(),
                Close(Place.Bathroom, Mood.Evening, Friend("mum", -230, Pose.Hold, 1.45f, -660, "towel").Feels(Feeling.Content), Pic("rubber-duck", 560, -130, 600))),
            ("dad", "I can't go to work. My chin is a hedgehog!", "razor", "Now I can shave. You, too, Sheep?",
                Dad(Pose.Shoulders).OnFace(Pic(Stubble, 0, 0, 0), .17f, .68f),
                Close(Place.Farm, Mood.Day, Nested(Friend("dad", -400, Pose.Hold, 1.35f, -620, "🪒").Feels(Feeling.Happy), Twigs), Friend("🐑", 430, Pose.Stand, 2, -420))),
            ("mum", "I want a red mouth, and no red nose this time.", "lipstick", "One, two … perfect!",
                Mum(Pose.Think),
                InTheMirror(Friend("mum", 60, Pose.Think, 1.75f, -880).OnFace(Pic(Lipstick, 0, 0, 0), .5f, .42f).Feels(Feeling.Content).Painted())),
            ("dad", "I can't open my eyes. I need something hot and black.", "coffee", "Good morning, world!",
                Dad().Feels(Feeling.Asleep),
                Close(Place.Hills, Mood.Evening, Pic("🌞", -560, 200, 480), Nested(Friend("dad", 60, Pose.Hold, 1.4f, -640, Coffee).Feels(Feeling.Happy), Twigs), Friend("🐓", 680, Pose.Cheer, 1.5f, -420))),
            ("dad", "My hair looks like a bird's nest! What do I need?", "comb", "I never comb my hair, but I can comb yours.",
                Dad(Pose.Shrug).Feels(Feeling.Surprised),
                Close(Place.Garden, Mood.Evening, Nested(Friend("dad", -430, Pose.Hold, 1.35f, -620, "🪮").Feels(Feeling.Happy), Twigs), Friend("🐦", 400, Pose.Stand, 2.2f, -420).Uncombed("#3D86F0"))),
            ("mum", "Now I can sit down with my yellow cup.", "tea", "The best minute of the day.",
                Mum(Pose.Clap),
                Close(Place.Garden, Mood.Night, Friend("mum", -400, Pose.Drink, 1.5f, -760, Tea), Friend("🐈", 540, Pose.Sleep, 1.7f, -420), Pic("🌙", 660, 330, 260))),
        ];
        // Two kinds of lists meet here. The quiz items follow the questions, but the wrong answers
        // follow things, as the cards do: entry 3 is what Mum or Dad says to the comb, whichever
        // question is being asked. A new thing needs a line from both of them.
        var part = new C7_L01_V7
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = [.. asked.Select(a => GivesWayTo(a.Before, [.. cards, .. tree], a.After))],
            clickMotherWrongContents = [.. things.Select(t => t.Mum)],
            clickMotherWrongClips = Spoken(things.Select(t => t.Mum), "mum"),
            clickFatherWrongContents = [.. things.Select(t => t.Dad)],
            clickFatherWrongClips = Spoken(things.Select(t => t.Dad), "dad"),
        };
        // There are no pages to look at first, so the first question's picture must be the only
        // one showing at the start.
        part.quizItemsList.ShowOnly(0);
        // The six hours belong to the six questions in turn: Evening for the towel, Night for the
        // cup of tea. A new question needs an hour here and an order in Reorder as well.
        var scene = LookFirst.ThenTap(part.Opens("The bird wants a big nest. She has taken everything!", "mei"), Place.Garden, [], [WithEachQuestion(new[] { Mood.Evening, Mood.Day, Mood.Day, Mood.Evening, Mood.Day, Mood.Night }.Select(hour => Landscape(new(Place.Garden, hour), 1.3f, 0, 60))), .. tree], cards,
            [.. asked.Select(a => a.Who.Asks(a.Line, a.Thing).Reply(a.Reply, a.Who))]);
        // This has to wait for ThenTap, which is given the questions that part.problems holds.
        // Each answer gets a second piece that tells who is asking, 100 for Mum and 101 for Dad.
        foreach (var (question, who) in part.problems.Zip(asked)) question._answer += who.Who == "mum" ? ",100" : ",101";
        return scene;
    }

    // What a word means happens as soon as it is written.
    public Node V8()
    {
        // The group lifts everything in it by 140 to keep the strip below free for the letters.
        // Heights in the table of words count from there: a picture at 10 ends up at 150.
        static Node At(Place place, Mood hour, params IEnumerable<IPiece?> there) => View(place, hour, 1.4f, 200, 60, Group("there", 0, 140, 0, 0, there));
        // Takes the nest by name, as it is empty at no time here: first the bird sits in it, then
        // the eggs lie there. It hides the class's Dad, so the breakfast further down has to say
        // C7_L01.Dad.
        static Node Dad(Pose pose, string nest) => Nested(Friend("dad", -600, pose, .84f, -420), nest, .75f);
        // Things stand on a low table, behind the letters.
        static Node Low() => Table(10, -480, 620, 210);
        // The toast stands between the dark slot and the pale front, which covers its lower edge.
        // When the word is written it moves from 60 up to 150 and clears the front.
        static Node Toaster(Node toast) => AsOne(Low(), Box(10, -100, 330, 60, 30, "#5B6278"), toast, Box(10, -180, 400, 200, 50, "#E3E9F2", "#9FACC4"), Oval(150, -180, 46, 46, "#F0525A"));
        (string Word, Sprite Picture, string Line, string Reply, Node Waits, Node Then)[] spelled =
        [
            ("bed", "🛏️", "You wake up in it.", "<by=mouse>In bed! Pip is asleep again.",
                At(Place.Bedroom, Mood.Night, Pic("🛏️", -160, 10, 820)).Bare(),
                At(Place.Bedroom, Mood.Night, Friend("pip", -160, Pose.SleepInBed, 1.35f, -270)).Bare()),
            ("soap", "🧼", "It makes your hands clean.", "Soap! The bubbles are flying away.",
                At(Place.Bathroom, Mood.Evening, Friend("jun", -620, Pose.Shrug, 1.15f), Pic("🧼", -20, -100, 500)),
                At(Place.Bathroom, Mood.Evening, Friend("jun", -580, Pose.Wash, 1.05f), Pic("🫧", -60, 60, 400).Comes(.1f), Pic("🫧", 230, 130, 300).Comes(.4f))),
            ("comb", "🪮", "Dad's hair needs it.", "A comb. Too late! A bird lives there.",
                At(Place.LivingRoom, Mood.Day, Friend("dad", -600, Pose.Stand, .95f, -420).Uncombed("#4A393F"), Low(), Pic("🪮", 10, -60, 460)),
                At(Place.LivingRoom, Mood.Day, Dad(Pose.Shrug, Nest), Low(), Pic("🪮", 10, -60, 460))),
            ("cup", YellowCup, "Mum always holds it in both hands.", "Her cup. And this time it's the right one!",
                At(Place.Kitchen, Mood.Evening, Friend("mum", -600, Pose.Beg, 1, -420), Low(), Pic(YellowCup, 10, -80, 460)),
                At(Place.Kitchen, Mood.Evening, Friend("mum", -600, Pose.Drink, 1.1f, -450, YellowCup), Low(), Pic(Coffee, 10, -80, 460))),
            ("tea", "tea bag", "What is in Mum's cup?", "Tea! Careful, it's hot.",
                At(Place.Garden, Mood.Day, Friend("mum", -600, Pose.Beg, 1, -420), Low(), Pic(Tea, 10, -70, 460)),
                At(Place.Garden, Mood.Day, Friend("mum", -600, Pose.Mouth, 1, -420).Feels(Feeling.Surprised), Low(), Pic(Tea, 10, -70, 460), Pic("💨", 10, 230, 260).Comes(.2f))),
            ("egg", "🥚", "What's new in the nest?", "An egg! No, three eggs!",
                At(Place.Hills, Mood.Evening, Pic("🪹", 10, -110, 640), Pic("🥚", 10, 100, 300)),
                At(Place.Hills, Mood.Evening, Dad(Pose.Head, Eggs), Friend("🐦", 10, Pose.Cheer, 1.15f, -310))),
            ("toast", "toast", "It's brown and warm, and it jumps out.", "Toast! Mouse wants to jump, too.",
                At(Place.Kitchen, Mood.Day, Toaster(Pic("toast", 10, 60, 360))),
                At(Place.Kitchen, Mood.Day, Toaster(Pic("toast", 10, 60, 360).Moves(10, 150, .1f, .3f)), Friend("mouse", -560, Pose.Jump, 1.15f).Comes(.3f))),
            ("coat", "🧥", "It's cold outside. Put it on.", "A coat. Now the eggs are warm, too!",
                At(Place.Snow, Mood.Snow, Dad(Pose.Shoulders, Eggs).Trembles(), Box(10, -90, 34, 720, 14, "#B97B4B", "#8A5838"), Oval(10, 262, 70, 60, "#FFD98A", "#D9A441"), Pic("🧥", 10, -40, 540).Floating()),
                At(Place.Snow, Mood.Snow, Dad(Pose.Cheer, Eggs).PutsOn("🧥"), Friend("🐦", 10, Pose.Cheer, 1.15f, -310))),
            ("bag", "🎒", "Your books are in it.", "The bag. And I'm on it!",
                At(Place.Room, Mood.Day, Friend("mei", -620, Pose.Shrug, 1.25f), Pic("🎒", 10, -110, 460)),
                At(Place.Room, Mood.Day, Friend("mei", -620, Pose.Laugh, 1.25f), Pic("🎒", 10, -110, 460), Friend("pip", 10, Pose.Cheer, .5f, 45).Meant())),
            ("bus", "🚌", "Hurry! It's at the corner.", "The bus! Crack! What was that?",
                At(Place.Street, Mood.Evening, Pic("🚌", -600, -190, 580)),
                At(Place.Street, Mood.Evening, Pic("🚌", -710, -220, 460), Dad(Pose.Head, Eggs).At(-330, -420).Feels(Feeling.Surprised).Trembles())),
        ];
        // The twelve letters are just those that the ten words use. A word with another letter
        // can't be written until that letter is added here.
        const string letters = "abcdegmopstu", opening = "Ten things from one morning. Tap the letters!";
        // Never meant to be seen, only read: the part gets its label as resultText, and
        // OnceWritten and WrittenLetter get the same label. It must exist before the part is
        // built, and there must be only one.
        var word = Text("", 1, 0, 0, 0);
        // Twelve letters share six places, two across and three down, so letter i lies where i + 6
        // lies: "a" and "m" are both at 600, 250. That is why FewAtOnce is told six. Answers are
        // the letters with commas between them, and a letter that comes twice stays twice: toast
        // becomes "t,o,a,s,t".
        var part = new C7_L01_V8
        {
            introContent = opening,
            introClip = Spoken(opening),
            quizItemsList = [.. spelled.Select(s => Later(Group("word", 0, 0, World.Width, World.Height,
            [
                new OnceWritten { word = word.Get<Label>(), whole = s.Word },
                s.Waits, Later(s.Then),
                .. SideBySide(s.Word.Length, 172).Select(PlaceFor),
            ])))],
            resultText = word.Get<Label>(),
            wrongSign = WrongSign(90),
            cards = [.. letters.Select(l => new Card { _identifier = $"{l}" })],
            cardTransList = [.. letters.Select((letter, i) => CardNode($"{letter}", 196, 196, 600 + i % 2 * 215, 250 - i / 2 % 3 * 215))],
            problems = [.. spelled.Select(s => Ask(s.Line, string.Join(',', s.Word.ToCharArray())).Reply(s.Reply))],
        };
        // Cards come after the pictures and the wrong sign after the cards, so each lies over the
        // one before. The word pictures are made with Later and stay away until their turn.
        var scene = On(Place.Kitchen, Scene(part, [Later("opening", AtBreakfast([Mum(-560, 1.2f), C7_L01.Dad(0, 1.15f)])), .. part.quizItemsList, Later(word), FewAtOnce.Of(part.cardTransList, atOnce: 6), .. part.cardTransList, part.wrongSign]));
        // The breakfast was added with Later too, but it belongs to the introduction and has to be
        // there from the start.
        scene["opening"].Show();
        // All that was written hangs on a line.
        scene.Add(Cord("#C98E5C", 8, new(-440, 512), new(470, 512)));
        // One picture for each word, just below the cord. The names count from 0 and the answers
        // from 1, so "thing 0" is the bed with answer 1. The ten is fixed and must not be larger
        // than the number of words.
        foreach (var (i, x) in SideBySide(10, 92).Index()) scene.Add(Named($"thing {i}", Pic(spelled[i].Picture, x + 10, 462, 88)).With(answer: i + 1));
        // The last view is the end of the tale: Eggs on the last words, a crack at the bus stop,
        // and now Chicks in a nest of size 1, the largest of them all.
        return Large(WithCounter(scene, part, View(Place.Bus, Mood.Evening, 1.3f, 0, 60,
                Friend("mum", -600, Pose.Laugh, 1.25f, -560), Friend("🐦", 640, Pose.Cheer, 1.3f, -420),
                Nested(Friend("dad", 60, Pose.Head, 1.35f, -850).Feels(Feeling.Surprised), Chicks, 1)))
            .Ends("mum", "Three chicks! Dad, never comb your hair!"), 104);

        Node PlaceFor(float x, int letter)
        {
            // Starts empty and is tied to its position in the word, which Select passes as letter.
            // Places are 156 wide and 172 apart, so a gap of 16 stays between them.
            var written = Text("", 130, 0, 0, 156, 156, weight: 800);
            written.Add(new WrittenLetter { word = word.Get<Label>(), letter = letter });
            return Group("place", x + 10, -280, 156, 156, new Shape { Color = "#FFFDF5", Radius = 34, Border = 8, BorderColor = "#8FC7E8", Touchable = false }, written);
        }
    }
}
