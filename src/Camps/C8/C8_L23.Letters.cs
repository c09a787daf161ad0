/*
 * Builds two exercises, each returned as one tree of nodes: V7 asks for the missing letter in
 * eight words while a ship is loaded, and V8 shows ten short scenes with one gap each. V7 wires
 * its part by hand: one table of words yields the questions, cards, slots, pictures and the ship's
 * path, and these fit together only by their shared order and by matching names. V8 leaves that
 * wiring to SentenceBoards and only supplies words, sentences and pictures. Both draw with small
 * local functions in which the order of pieces decides what covers what.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words that lack a letter, and ten people who wrote, waited and got something.
public sealed partial class C8_L23
{
    // One letter is missing in each word. Wrong ones sink the ship, and so does whatever the right ones load.
    public Node V7()
    {
        // The word pictures are drawn around x = middle with the waterline at 0, and the whole
        // group is then moved so that its waterline lands on surface.
        const float middle = 400, size = 120, surface = -130;
        // The centre is 300 down and the height 600, so the upper edge lies at 0. Whoever places
        // it has to allow for those 300.
        static Node Sea() => Flat("water", 0, -300, 2000, 600, "#2F9BE8", 0);
        // Half the size minus 10 puts the foot at -10 whatever the size, a little into the sand: a
        // cork of 400 has its centre at 190.
        static Node Stands(Sprite thing, float size) => Pic(thing, middle, size / 2 - 10, size).Floating();
        // The sea comes last and hides the whale's lower half. This picture and Shore bring their
        // own water, so their words are named below as the ones without a sandbank. A new word
        // with its own sea must be added there, or it gets sand and a second sea.
        static Node Swims(Pose pose, params IEnumerable<IPiece?> with) => AsOne([Friend(Whale, middle, pose, 1.05f, -130).Floating(), .. with, Sea()]);
        // The beach slopes into the sea.
        static Node Shore(Node frog) => AsOne(Cut("M -440 60 C -440 -40 -360 -70 -250 -66 Q -110 -60 0 0 Q 150 50 330 70 Z", 20, "#FBE3A6", "#E3BD74").At(middle, 0), Pic("🌴", middle - 280, 230, 380).Floating(), frog, Sea());
        (string Word, int Missing, Node Before, Node After, string Line, string Others)[] words =
        [
            ("shore", 2, Shore(Frog(middle + 30, size: .72f, y: -10).Floating()), Shore(Frog(middle + 30, Pose.Dance, .72f, -10).Floating()), "Sand on one side, sea on the other.", "iuy"),
            ("cork", 1, Stands(Cork, 400), Stands(Cork, 400).Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f), "It sits in a bottle's neck and keeps the letter dry.", "aiu"),
            ("bottle", 1, Pic(Bottle, middle, 210, 520).Floating(), Pic(Bottle, middle, 210, 520).Floating().Turns(360, .1f, 1), "It's made of glass, and it travels.", "iuy"),
            ("waited", 2, Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Bored), AsOne(Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Asleep), Pic("🕸️", middle + 230, 260, 230).Floating()), "He did it for a year, and his beard grew.", "aou"),
            ("opened", 2, Friend("rabbit", middle, Pose.Hold, .74f, 10, Posted).Floating().OnFace(Pic(Cork, 0, 0, 0), .3f, .34f), Friend("rabbit", middle, Pose.Hold, .74f, 10, "📜").Floating(), "The cork is between her teeth. She did it!", "aou"),
            ("got", 0, AsOne(Friend("mei", middle - 170, Pose.Beckon, .68f, 10).Floating(), Friend("👨🏻‍✈️", middle + 190, Pose.Hold, .68f, 10, "📦").Floating()),
                AsOne(Friend("mei", middle - 170, Pose.Hold, .68f, 10, "📦").Floating(), Friend("👨🏻‍✈️", middle + 190, Pose.Wave, .68f, 10).Floating()),
                "The parcel came, and she … it!", "kvz"),
            ("answered", 3, Swims(Pose.Think, Pic("❓", middle + 270, 300, 200).Floating()), Swims(Pose.Laugh, Pic("💌", middle + 250, 290, 230).Floating().Wobbles(14, .1f)), "A question came, and she did this. You can't hear the letter!", "cfv"),
            ("whale", 3, Swims(Pose.Cheer), Swims(Pose.Jump, AsOne(Friend(Crab, 0, Pose.Wave, .5f, 20).Floating(), Pic("🛶", 0, 0, 360).Floating()).At(-130, 20).Moves(40, 20, .1f, 2), Pic("❤️", middle + 270, 370, 160).Floating()), "She's the biggest friend on earth.", "nrt"),
        ];
        // What each word brings on board.
        (Sprite Thing, float X, float Y, float Size)[] loads = [("🧳", -700, 165, 170), ("🐄", -520, 200, 250), ("🎹", -330, 175, 210), ("🛁", -690, 325, 190), ("🗿", -340, 350, 200), ("🐘", -520, 400, 210), ("🎂", -420, 130, 130)];
        // The ship and the scene for losing it get the same cargo, the same words and the same 5,
        // so change them together.
        const string cargo = Crab, lost = "It's nice down here. Once more?";
        // Missing counts from 0, so 2 in "shore" is the o. The answer joins the letter and the
        // word as "o,shore": the first half stands for the card, and the second must equal the
        // identifier of the slot.
        var part = new C8_L23_V7 { problems = [.. words.Select(w => Ask(w.Line, $"{w.Word[w.Missing]},{w.Word}"))] };
        // The ship lies 14 lower with each question, from 101 at the first to 3 at the eighth. The
        // first stop equals the place given by At, so nothing jumps at the start.
        var ship = ShipFor(part, cargo, lost, 5).At(-530, 101).With(new MovesWithQuestions { At = [.. words.Select((_, i) => (Vector2?)new Vector2(-530, 101 - i * 14))], Seconds = .6f });
        ship.Size = new(1000, 1000);
        // The right letters come first, in the order of the questions.
        Node[] right = [.. words.Select(w => DragCard($"{w.Word[w.Missing]}", size, size))];
        // ToArray matters: these cards are used twice, in dragItemList and in the group on screen,
        // and both must hold the same objects. A lazy query would make new cards the second time,
        // and the ones on screen would not be the ones in the list.
        Node[][] wrong = [.. words.Select(w => w.Others.Select(letter => DragCard($"{letter}", size, size)).ToArray())];
        // Eight right cards, then three wrong ones for each word, 32 in all. The next list is
        // built from this one index by index, so the two stay in step.
        part.dragItemList = [.. right, .. wrong.SelectMany(cards => cards)];
        // An index below words.Length means a right card, which works only because those were put
        // first. They carry both spoken lines; the others have just an identifier.
        part.dragItems = [.. part.dragItemList.Select((card, i) => i < words.Length
            ? new Card { _identifier = card.Name, _rightaudio = Spoken("Snip! That fits."), _wrongaudio = Spoken("Glug! Not that one.") }
            : new Card { _identifier = card.Name })];
        // What the word says stands on a sandbank, and goes on when the word is whole.
        var pictures = AsOne([new TurnsWithQuestions(), .. words.Select((w, i) => Later(AsOne(
            [
                w.Word is "shore" or "answered" or "whale" ? null : AsOne(Cut("M -430 40 C -380 -50 -260 -70 0 -70 C 260 -70 380 -50 430 40 Z", 20, "#FBE3A6", "#E3BD74").At(middle, 0), Sea()),
                Until(w.Before, w.After),
            ])))]).Sized(1.28f).At(-110, surface);
        // Question i shows the first i loads: none at the first, all seven at the eighth. A ninth
        // word would need an eighth load to go on filling the ship. Each load drops 12 for each
        // question, and enlarged 1.16 times that is 13.92, close to the ship's 14, so the cargo
        // sinks along with the deck.
        var loaded = WithEachQuestion(words.Select((_, i) => AsOne(loads.Take(i).Select(load => Pic(load.Thing, load.X, load.Y - i * 12, load.Size).Floating())))).Sized(1.16f).At(75, -120);
        // Builds a row of letter tiles for each word. Both ToArray calls are needed, because the
        // slots are picked out of these rows below and the same rows are put on screen.
        var rows = words.Select(w =>
        {
            // Tiles stand 136 apart until a word has ten letters, where 1250 / 10 = 125 takes over
            // and keeps the row within its width. The longest word here has eight.
            var step = Math.Min(size + 16, 1250f / w.Word.Length);
            // Leaves a gap of 14 between tiles, so they are 122 wide at the usual step.
            var across = step - 14;
            return w.Word.Select((letter, i) =>
            {
                var x = SideBySide(w.Word.Length, step).ElementAt(i);
                // A known letter is a plain tile. The missing one is a group named after the word,
                // which serves as the slot, with its letter held back inside under the name
                // "right". That letter carries the link to pictures, so pictures has to be built
                // before the rows.
                return i != w.Missing
                    ? Panel("letter", x, 0, across, size, Color.White, Text($"{letter}", 104, 0, 0, across, size, weight: 800))
                    : Group(w.Word, x, 0, across, size,
                        new Shape { Color = Color.White.Fade(.75f), Radius = 40, Border = 8, BorderColor = Color.Yellow },
                        Later("right", Panel("", 0, 0, across, size, "#FFE9A8", new Springy(), new TellsOn { pictures = pictures }, Text($"{letter}", 104, 0, 0, across, size, weight: 800))));
            }).ToArray();
        }).ToArray();
        // Takes the slot out of each finished row, in word order, and the identifiers in the next
        // list follow the same order.
        part.slotItemList = [.. rows.Zip(words, (row, w) => row[w.Missing])];
        part.slotItems = [.. words.Select(w => new Card { _identifier = w.Word })];
        // The sea comes after the ship and its load and so covers what has sunk. Its centre at
        // surface - 300 brings its edge to -130, level with the pictures. Each question has four
        // cards, sorted by name so that the right one isn't always last: "shore" gives i, o, u, y.
        // There are places for just four, so Others must hold three letters.
        return On(Place.Sea, Scene(part,
            Landscape(new(Place.Sea), 1.3f, 0, 60),
            ship, loaded, Sea().At(0, surface - 300),
            pictures,
            Group("slot", 260, -215, 0, 0, rows.Zip(words, (row, w) => Later(Group(w.Word, 0, 0, 0, 0, row)))),
            Group("card", 260, -355, 0, 0, words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
                wrong[i].Append(right[i])
                    .OrderBy(card => card.Name, StringComparer.Ordinal)
                    .Select((card, at) => Home(card, SideBySide(4, size + 50).ElementAt(at))))))),
            LostShip(cargo, lost, 5, part.EndOnClick)));
    }

    /// <summary>
    /// Ten scenes share six words, so a word may be right more than once: "threw" fits both Panda
    /// and Penguin. In Owl's window the closed curtain is seven strips, 130 wide and 126 apart,
    /// which overlap by 4 and let no light through. Open, two strips remain at the sides and the
    /// sun is drawn between them.
    /// </summary>
    public Node V8()
    {
        var part = new C8_L23_V8();
        // Takes a place but no mood, so scenes with rain, snow or night call View themselves.
        static Node At(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.4f, 0, 60, with);
        // Frog's bottle travels through all of it.
        static Node Post(float x, float y = -350) => Pic(Bottle, x, y, 230).Floating();
        // The roof and its tiles are drawn after the given pieces, so they hide the cats' feet. A
        // piece that should lie on the tiles can't be passed in here.
        static Node Roof(params IEnumerable<IPiece?> with) => View(new(Place.Street, Mood.Night), 1.2f, 0, -100, [.. with, Box(0, -330, 2000, 240, 0, "#B5503F", "#7E3329"), .. SideBySide(19, 150).Select(x => Oval(x, -230, 150, 110, "#C9604C", "#96402F"))]);
        // Frog comes last, so that he sits in front of the whale and the palm.
        static Node Island(Node frog) => AsOne(Pic("whale rests", 60, -250, 1250).Floating(), Pic("🌴", 130, 140, 400).Floating(), frog);
        // A wall with one window.
        static Node Window(bool isOpen, Node owl) => Page(Place.Paper,
        [
            Box(0, 0, 1960, 1400, 0, isOpen ? "#FFD9E6" : "#3B3560", isOpen ? "#FFC4D6" : "#2E294E"), Box(0, -520, 1960, 260, 0, isOpen ? "#E0AE7C" : "#4A3B52"),
            isOpen ? AsOne(Box(220, 90, 820, 680, 20, "#FFFFFF", "#DCE6F5"), Box(220, 90, 740, 600, 10, "#8FD0FA", "#E4F6FF"), Pic("🌞", 220, 80, 540).Floating()) : null,
            .. (isOpen ? [-420f, 420] : SideBySide(7, 126)).Select(x => Box(220 + x, 70, 130, 760, 30, isOpen ? "#9C7BFF" : "#6B4FC0", isOpen ? "#7B5BD6" : "#4B3592")),
            Box(220, 470, 1060, 36, 18, "#E0AA70", "#A9683A"), owl,
        ]);
        // The guest is drawn between the open lid and the front of the box and so seems to sit
        // inside. With null the box is empty.
        static Node LunchBox(Node? guest) => AsOne(Box(400, 20, 520, 300, 50, "#5FA0FF", "#2F6FDB"), Box(400, 10, 440, 220, 40, "#DDEBFF", "#B9D2F5"), guest, Box(400, -260, 560, 280, 50, "#4C93FF", "#2563D0"), Pic("🥪", 400, -260, 200).Floating());
        // The side is 1 or -1 and puts the phone to the right or left of the cat. Cats at -330 and
        // 330 get theirs at -160 and 160, both towards the middle.
        static Node Caller(string cat, float x, int side) => AsOne(Friend(cat, x, Pose.Sit, 1.3f, -230), Pic("📞", x + side * 170, 30, 230).Floating());

        // Each page has a picture before, a picture after, the sentence with its gap, and a line
        // that rounds off the joke. The bracketed word must be one of the six in the list. Post
        // stands only in the second picture, so the bottle turns up once the page is solved; a new
        // page needs it there as well. The same part goes to OnPages and to WithCounter, which
        // also takes the closing picture of the whale with the letter.
        return Voiced(WithCounter(SentenceBoards.OnPages(part, Place.Kitchen, ["threw", "answered", "got", "opened", "waited", "wrote"],
            (At(Place.Kitchen, Friend("panda", -200, Pose.Hold, 1.25f, -400, "pancake"), Friend("fox", 480, Pose.Wave, 1, -400)), At(Place.Kitchen, Friend("panda", -200, Pose.Cheer, 1.25f, -400), Friend("fox", 480, Pose.Fall, 1, -400), Pic("pancake", -60, 300, 300).Floating().Moves(480, 190, .1f, .7f), Post(-700)),
                "Catch! Panda [threw] a pancake at Fox.", "He threw it, and Fox has a new hat."),
            (At(Place.Classroom, Friend("mei", -200, Pose.Think, 1.25f, -400), Pic("lunch-box", 400, -170, 500)), At(Place.Classroom, Friend("mei", -200, Pose.Laugh, 1.25f, -400), LunchBox(Friend("mouse", 400, Pose.Hold, 1, -270, "🧀").Floating()), Post(-700)),
                "Her lunch box was shut, so Mei [opened] it.", "She opened it. Lunch was over."),
            (At(Place.River, Friend("duck", -240, Pose.Write, 1.25f, -400), Panel("letter", 380, 60, 520, 400, "#FFFBF0", Text("Qu…", 170, 0, 0, 480, weight: 800))), At(Place.River, Friend("duck", -240, Pose.Cheer, 1.25f, -400), Panel("letter", 380, 60, 620, 400, "#FFFBF0", Text("Quack", 170, 0, 0, 600, weight: 800)), Post(-700, -300)),
                "Q, u, a … Duck [wrote] her first word.", "She wrote quack. What else?"),
            (At(Place.Bathroom, Friend("🐾🦁", -100, Pose.Sit, 1.2f, -400), Friend("mouse", 430, Pose.Hold, 1.3f, -400, "✂️")), At(Place.Bathroom, AsOne(new[] { 330f, 270, 200, 130 }.Select((wide, i) => Oval(-100, 130 + i * 85, wide, 130, "#E08A4A", "#B4592A"))), Friend("🐾🦁", -100, Pose.Sit, .95f, -400).Feels(Feeling.Surprised), Pic("🎀", -100, 450, 190).Floating().Comes(.4f), Pic("🪞", 460, -60, 520), Post(-700)),
                "Lion was at the barber's, and he [got] new hair.", "He got a tower, and a bow on top."),
            (Roof(Friend("🐈", -260, Pose.Sit, 1.3f, -230), Pic("☎️", 240, -90, 330).Floating().Wobbles(14, .2f)), Roof(Caller("🐈", -330, 1), Caller("🐈‍⬛", 330, -1), Post(-760, -110)),
                "\"I'm on the roof!\" Cat [answered] on the phone.", "She answered. \"Me, too!\" said the black cat."),
            (View(new(Place.Street, Mood.Rain), 1.4f, 0, 60, Friend("snail", -240, size: 1.5f, y: -400), Pic("🚏", 360, -90, 620), Pic("🕸️", 130, 0, 300).Floating()), At(Place.Street, Pic("🚌", 1300, -60, 760).Moves(330, -60, .1f, 1), Friend("snail", -330, Pose.Cheer, 1.4f, -400), Post(-750)),
                "The bus was late. Snail [waited] for it.", "She waited for it, and she was still faster on foot."),
            (View(new(Place.Snow, Mood.Snow), 1.4f, 0, 60, Friend("🐧", -220, Pose.Hold, 1.4f, -400, "⚪"), Pic("snowman", 420, -100, 640)), View(new(Place.Snow, Mood.Snow), 1.4f, 0, 60, Friend("🐧", -260, Pose.Fall, 1.4f, -400), Pic("snowman gasps", 420, -100, 640), Pic("⚪", 260, 60, 190).Floating().Moves(60, 160, .1f, 2), Post(-740)),
                "Penguin [threw] a snowball at the snowman.", "He threw one, and one came back."),
            (View(new(Place.Bedroom), 1.4f, 0, 60, Friend("🐘", -160, Pose.Sit, 1.8f, -400).Feels(Feeling.Sick), Pic("💧", -75, -300, 90).Floating().Bobs(0, -40, .2f), Pic("🌡️", 250, -180, 330), Pic("🧻", 520, -270, 260)), View(new(Place.Bedroom), 1.4f, 0, 60, Friend("🐘", -160, Pose.Sneeze, 1.8f, -400), Pic("💨", 360, -60, 400).Floating().Mirrored(), Pic("🧻", 400, -100, 230).Floating().Moves(560, 200, .1f, .8f).Turns(500, .1f, .8f), Post(520)),
                "It snowed, and Elephant [got] a cold. A … a …", "Achoo! He got a cold, and we got the wind."),
            (Window(false, Friend("owl", -560, Pose.Think, 1.25f, -400)), Window(true, AsOne(Friend("owl", -500, Pose.Eyes, 1.25f, -400), Post(500))),
                "It was dark, so Owl [opened] the curtains.", "She opened them, and the sun said boo!"),
            (View(new(Place.Sea), 1.3f, 0, 60, Island(Frog(-150, Pose.UseATelescope, .75f, -30).Floating()), Waves(-110)), View(new(Place.Sea), 1.3f, 0, 60, Island(Frog(-150, Pose.Shrug, .65f, -35).Feels(Feeling.Surprised).Floating()).Moves(0, 90, .1f, .9f), Waves(-250), Post(-720, -230)),
                "On a blue island Frog [waited] for the whale.", "He waited for her, and he sat on her!")), part,
            View(new(Place.Sea, Mood.Evening), 1.3f, 0, 60, Friend(Whale, 0, Pose.Swim, 2.3f, -620).Floating(), LongLetter(170, 200, 560, Pose.Sing), Friend(Crab, -170, Pose.Wave, .85f, 90).Floating(), Pic("🎶", 480, 330, 230).Floating(), Waves(-300)))
            .Ends(Green, "Dear everybody, I'm at sea. Love, Frog!"));
    }
}
