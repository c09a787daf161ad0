/*
 * Builds two exercise scenes of the lesson as trees of nodes. V7 turns one table of words into
 * questions, letter cards, gaps, pictures and a ship whose load grows; these lists are matched by
 * position, so the order of that table holds them together. V8 gives pairs of before and after
 * pictures, each with a sentence that has one bracketed word, to SentenceBoards. Both draw with
 * the picture names and helpers of the same class, such as Frog, Bearded and Waves, and with the
 * sprites that Paint registers. Each call builds its own part object and fresh nodes.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Words that lack a letter, and ten people who wrote, waited and got something.
public sealed partial class C8_L23
{
    // One letter is missing in each word. Wrong ones sink the ship, and so does whatever the right ones load.
    public Node V7()
    {
        // The word pictures are drawn around x = middle with their water line at 0, then shifted
        // down by surface, so their sea meets the sea of the whole scene at -130.
        const float middle = 450, size = 134, surface = -130;
        // With its centre at -300 and a height of 600 it reaches up to exactly 0. The scene moves
        // another one to surface - 300, which puts that upper edge at -130.
        static Node Sea() => Flat("water", 0, -300, 2000, 600, "#2F9BE8", 0);
        // The lower edge lands 10 below the water line whatever the size: 400 gives a centre of
        // 190 and a bottom of -10. The parameter hides the constant size of the cards.
        static Node Stands(Sprite thing, float size) => Pic(thing, middle, size / 2 - 10, size);
        // The sea comes last, so it covers the lower part of the whale. As this picture and Shore
        // bring their own sea, their words are named in the test further down that leaves out the
        // sandbank; a new word drawn with either belongs there too.
        static Node Swims(Pose pose, params IEnumerable<IPiece?> with) => AsOne([Friend(Whale, middle, pose, 1.9f, -275), .. with, Sea()]);
        static Node Says(string answer) => Panel("letter", middle, 62, 340, 140, "#FFFBF0", Text(answer, 116, 0, 0, 320, weight: 800));
        // The beach slopes into the sea.
        static Node Shore(Node frog) => AsOne(Cut("M -440 60 C -440 -40 -360 -70 -250 -66 L 60 -60 Q 210 -40 330 70 Z", 20, "#FBE3A6", "#E3BD74").At(middle, 0), Pic("🌴", middle - 290, 230, 380), frog, Sea());
        (string Word, int Missing, Node Before, Node After, string Line, string Others)[] words =
        [
            ("shore", 3, Shore(Frog(middle - 20, size: .72f, y: 35)), Shore(Frog(middle - 20, Pose.Dance, .72f, 35)), "Sand on one side, sea on the other.", "bkt"),
            ("cork", 1, Stands(Cork, 400), Stands(Cork, 400).Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f), "It sits in a bottle's neck and keeps the letter dry.", "aiu"),
            ("bottle", 0, Pic(Bottle, middle, 210, 520), Pic(Bottle, middle, 210, 520).Turns(360, .1f, 1), "It's made of glass, and it travels.", "dgk"),
            ("waited", 2, Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Bored), AsOne(Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Asleep), Pic("🕸️", middle + 230, 260, 230)), "He did it for a year, and his beard grew.", "aou"),
            ("opened", 2, Friend("rabbit", middle, Pose.Hold, .74f, 10, Posted).Floating().OnFace(Pic(Cork, 0, 0, 0), .3f, .34f), Friend("rabbit", middle, Pose.Hold, .74f, 10, "📜").Floating(), "The cork is between her teeth. She did it!", "aou"),
            ("got", 0, AsOne(Friend("mei", middle - 170, Pose.Hold, .68f, 10, "📦").Floating(), Friend("👨🏻‍✈️", middle + 190, Pose.Wave, .68f, 10).Floating()),
                AsOne(Friend("mei", middle - 170, Pose.Hold, .68f, 10, "🐙").Floating().Feels(Feeling.Happy), Friend("👨🏻‍✈️", middle + 190, Pose.Fall, .68f, 10).Floating()),
                "The parcel came, and she … it!", "kvz"),
            ("answered", 3, Swims(Pose.Cheer, Says("Yes!")), Swims(Pose.Laugh, Says("Yes!").Wobbles(8, .1f)), "Frog asked, and she did this. You can't hear the missing letter!", "cfv"),
            ("whale", 3, Swims(Pose.Cheer), Swims(Pose.Laugh, Pic("❤️", middle + 300, 330, 130).Bobs(0, 40, .1f)), "She's the biggest friend on earth.", "nrt"),
        ];
        // What each word brings on board.
        (Sprite Thing, float X, float Y, float Size)[] loads = [("🎹", -700, 135, 230), ("🧳", -515, 115, 210), ("🐄", -345, 140, 230), ("🛁", -700, 262, 200), ("🗿", -515, 300, 200), ("🐘", -340, 302, 220), ("🎂", -515, 440, 130)];
        // ShipFor and LostShip both get these two values and the same 5, so a change has to reach
        // both calls.
        const string cargo = Crab, lost = "It's nice down here. Once more?";
        // Each answer is written as card, comma, gap, for example "r,shore". The first half is the
        // text given to DragCard, the second the _identifier of the slot, so the spelling must
        // agree in these places.
        var part = new C8_L23_V7 { problems = [.. words.Select(w => Ask(w.Line, $"{w.Word[w.Missing]},{w.Word}"))] };
        // There is one stop for each question, 8 lower each time: 101 for the first, 45 for the
        // eighth. The first stop equals the starting place, so the ship lies still when the game
        // opens.
        var ship = ShipFor(part, cargo, lost, 5).At(-530, 101).With(new MovesWithQuestions { At = [.. words.Select((_, i) => (Vector2?)new Vector2(-530, 101 - i * 8))], Seconds = .6f });
        ship.Size = new(1000, 1000);
        // The right letters come first, in the order of the questions.
        Node[] right = [.. words.Select(w => DragCard($"{w.Word[w.Missing]}", size, size))];
        // Each word needs exactly three wrong letters, none of them its right one: with the right
        // card they fill the four places of SideBySide(4, …), and a fifth card would find no
        // place. A letter may be wrong for one word and right for another, as b is for shore and
        // bottle.
        Node[][] wrong = [.. words.Select(w => w.Others.Select(letter => DragCard($"{letter}", size, size)).ToArray())];
        // Right cards take the places 0 to 7 and wrong ones follow. The next list relies on this
        // when it asks whether i is below words.Length.
        part.dragItemList = [.. right, .. wrong.SelectMany(cards => cards)];
        // Runs parallel to dragItemList, so both must keep one order. Only the right cards get the
        // two spoken lines.
        part.dragItems = [.. part.dragItemList.Select((card, i) => i < words.Length
            ? new Card { _identifier = card.Name, _rightaudio = Spoken("Snip! That fits."), _wrongaudio = Spoken("Glug! Not that one.") }
            : new Card { _identifier = card.Name })];
        // What the word says stands on a sandbank, and goes on when the word is whole.
        var pictures = AsOne([new TurnsWithQuestions(), .. words.Select((w, i) => Later(AsOne(
            [
                w.Word is "shore" or "answered" or "whale" ? null : AsOne(Cut("M -430 40 C -380 -50 -260 -70 0 -70 C 260 -70 380 -50 430 40 Z", 20, "#FBE3A6", "#E3BD74").At(middle, 0), Sea()),
                Until(w.Before, w.After),
            ])))]).Sized(1.28f).At(-110, surface);
        // Question i shows the first i loads, so the first question has none and the eighth has
        // seven. They sink by the same 8 as the ship, or they would float off the deck: the first
        // load goes from 135 to 79 by the last question.
        var loaded = WithEachQuestion(words.Select((_, i) => AsOne(loads.Take(i).Select(load => Pic(load.Thing, load.X, load.Y - i * 8, load.Size)))));
        // Both levels end in ToArray because rows is read twice, for slotItemList and for the
        // scene. A lazy query would build the nodes again, and the slots in the list would not be
        // the ones on the screen.
        var rows = words.Select(w =>
        {
            // Tiles stand 150 apart until a word has nine letters. Then 1250 / 9 gives about 139,
            // and the tiles narrow with the step, so the row keeps within 1250.
            var step = Math.Min(size + 16, 1250f / w.Word.Length);
            var across = step - 14;
            return w.Word.Select((letter, i) =>
            {
                var x = SideBySide(w.Word.Length, step).ElementAt(i);
                // A known letter is a plain tile. The missing one becomes a group named after its
                // word, with an empty frame and, under "right", the tile that fills it. That tile
                // carries TellsOn with the pictures, which ties the filled gap to the step from
                // Before to After.
                return i != w.Missing
                    ? Panel("letter", x, 0, across, size, Color.White, Text($"{letter}", 104, 0, 0, across, size, weight: 800))
                    : Group(w.Word, x, 0, across, size,
                        new Shape { Color = Color.White.Fade(.75f), Radius = 40, Border = 8, BorderColor = Color.Yellow },
                        Later("right", Panel("", 0, 0, across, size, "#FFE9A8", new Springy(), new TellsOn { pictures = pictures }, Text($"{letter}", 104, 0, 0, across, size, weight: 800))));
            }).ToArray();
        }).ToArray();
        // Picks out of each row the group that stands at the gap, so slot i belongs to word i, as
        // in slotItems below.
        part.slotItemList = [.. rows.Zip(words, (row, w) => row[w.Missing])];
        part.slotItems = [.. words.Select(w => new Card { _identifier = w.Word })];
        // Later pieces cover earlier ones: the sea hides the hull and the foot of the load, and
        // the word picture stands before both. The four cards of a question are sorted by letter,
        // so the right one has no fixed place: shore shows b, k, r, t. Ordinal sorting keeps that
        // order the same in each culture.
        return On(Place.Sea, Scene(part,
            Landscape(Place.Sea, 1.3f, 0, 60),
            ship, loaded, Sea().At(0, surface - 300),
            pictures, Pic("🐠", -790, -290, 210).Mirrored().Bobs(0, 30, .2f), Pic("🐟", 810, -310, 190).Bobs(0, 30, .6f),
            Group("slot", 40, -203, 0, 0, rows.Zip(words, (row, w) => Later(Group(w.Word, 0, 0, 0, 0, row)))),
            Group("card", 40, -349, 0, 0, words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
                wrong[i].Append(right[i])
                    .OrderBy(card => card.Name, StringComparer.Ordinal)
                    .Select((card, at) => Home(card, SideBySide(4, size + 50).ElementAt(at))))))),
            LostShip(cargo, lost, 5, part.EndOnClick)));
    }

    public Node V8()
    {
        // OnPages and WithCounter must get this same object, as the pages and the counter belong
        // to one game.
        var part = new C8_L23_V8();
        // Frog's bottle travels through all of it.
        static Node Post(float x, float y = -350) => Pic(Bottle, x, y, 230);
        // Whoever is passed in is drawn after the chimney and before the front of the roof, so the
        // tiles hide their lower edge. Odd rows of tiles shift by 75, half of the 150 between two
        // tiles, and each higher row overlaps the one below.
        static Node Roof(params IEnumerable<IPiece?> with) => View(Place.Street, Mood.Night, 1.2f, 0, -100,
        [
            Box(-600, -90, 140, 320, 10, "#B98068", "#8A5A48"), Box(-600, 70, 190, 50, 14, "#D9A58C", "#A9705A"), .. with, Box(0, -400, 2000, 340, 0, "#7E3329"),
            .. Enumerable.Range(0, 4).SelectMany(row => SideBySide(15, 150).Select(x => Oval(x + row % 2 * 75, row * 70 - 450, 154, 150, "#D4705A", "#96402F"))),
        ]);
        // Whale, palm and frog are one node, so a single Moves lifts them together. The water line
        // drops from -110 to -330 between the two pictures, and that is what shows the whale under
        // the island.
        static Node Island(Node frog) => AsOne(Pic("whale rests", 60, -250, 1250), Pic("🌴", 130, 140, 400), frog);
        // The sun looks in over the sill of her bedroom.
        static Node Window(bool isOpen, Node owl) => View(new(Place.Bedroom, isOpen ? Mood.Day : Mood.Night), 1.4f, 0, 60,
            Box(180, 130, 760, 640, 20, "#FFFFFF", "#DCE6F5"), Box(180, 130, 690, 570, 10, "#8FD0FA", "#E4F6FF"), isOpen ? Pic("🌞", 180, -10, 430).Bobs(0, 50, .2f) : null, Box(180, -210, 820, 90, 20, "#E0AA70", "#A9683A"),
            Curtain(isOpen).At(180, 0), Curtain(isOpen).Mirrored().At(180, 0), Box(180, 470, 960, 34, 17, "#E0AA70", "#A9683A"), owl);
        // The left one of two, gathered at the side or hanging down.
        static Node Curtain(bool isOpen) => AsOne(
            [
                isOpen ? Cut("M -440 -470 L -110 -470 Q -150 -140 -360 -20 Q -300 120 -290 250 Q -370 280 -440 250 Z", 14, "#B79BFF", "#7B5BD6") : Cut("M -440 -470 L 4 -470 L 4 250 Q -50 285 -110 250 Q -165 285 -220 250 Q -275 285 -330 250 Q -385 285 -440 250 Z", 14, "#8F74E0", "#5B42A8"),
                isOpen ? Box(-375, 10, 130, 34, 17, "#FFD65C", "#E0A030") : Stroke("M -110 -450 Q -130 -100 -110 235 M -220 -450 Q -200 -100 -220 235 M -330 -450 Q -350 -100 -330 235", 14, "#4B3592A0"),
            ]);
        // The ring is only an edge with a clear middle. It is drawn first, so the lid covers its
        // lower end and it looks like a handle.
        static Node Shut() => AsOne(Oval(400, 50, 220, 190, "#FFFFFF00").Edged(30, "#2563D0"), Box(400, -260, 560, 280, 50, "#4C93FF", "#2563D0"), Box(400, -70, 580, 150, 50, "#5FA0FF", "#2F6FDB"), Box(400, -140, 90, 70, 16, "#FFD65C", "#E0A030"), Pic("🥪", 400, -270, 180));
        // The guest stands between the inside and the front, and so seems to sit in the box. The
        // front has the same place, size and colours as in Shut, so the box does not jump when the
        // picture changes.
        static Node LunchBox(Node guest) => AsOne(Box(400, 20, 520, 300, 50, "#5FA0FF", "#2F6FDB"), Box(400, 10, 440, 220, 40, "#DDEBFF", "#B9D2F5"), guest, Box(400, -260, 560, 280, 50, "#4C93FF", "#2563D0"), Pic("🥪", 400, -260, 200));
        // A red chair before a mirror, and the barber's pole.
        static Node Barber(params IEnumerable<IPiece?> with) => View(Place.Room, 1.4f, 0, 60,
        [
            Box(-100, 130, 700, 760, 60, "#E0AA70", "#A9683A"), Box(-100, 130, 630, 690, 40, "#EAF7FF", "#A9D4F0"),
            Box(-640, 60, 110, 520, 50, "#FFFFFF", "#E4EAF4"), AsOne(Enumerable.Range(0, 5).Select(i => Box(-640, -120 + i * 90, 110, 36, 6, i % 2 == 0 ? "#E5484D" : "#3F7FE0").Turned(20))), Oval(-640, 330, 130, 90, "#FFD65C", "#E0A030"), Oval(-640, -210, 130, 70, "#FFD65C", "#E0A030"),
            Box(-100, -130, 560, 460, 90, "#F2636B", "#B8323C"), Box(-100, -370, 620, 110, 40, "#F2636B", "#B8323C"), .. with,
        ]);
        // side is 1 or -1 and puts the phone to the right or the left. Cats at -330 and 330 get
        // phones at -160 and 160, so they face each other.
        static Node Caller(string cat, float x, int side) => AsOne(Friend(cat, x, Pose.Sit, 1.3f, -230), Pic("📞", x + side * 170, 30, 230));

        // A page is a picture before, a picture after, a sentence and the line that follows. The
        // bracketed word must be one of the six in the list; four of them are used twice. The
        // bottle is in each second picture and in no first one, so a new page needs its Post
        // there. Voiced goes round the whole, including the end that Frog speaks.
        return Voiced(WithCounter(SentenceBoards.OnPages(part, Place.Kitchen, ["threw", "answered", "got", "opened", "waited", "wrote"],
            (Close(Place.Kitchen, Friend("panda", -200, Pose.Hold, 1.25f, -400, "pancake"), Friend("fox", 480, Pose.Wave, 1, -400)), Close(Place.Kitchen, Friend("panda", -200, Pose.Cheer, 1.25f, -400), Friend("fox", 480, Pose.Fall, 1, -400), Pic("pancake", -60, 300, 300).Moves(480, 190, .1f, .7f), Post(-700)),
                "Catch! Panda [threw] a pancake at Fox.", "He threw it, and Fox has a new hat."),
            (Close(Place.Classroom, Friend("mei", -200, Pose.Think, 1.25f, -400), Shut()), Close(Place.Classroom, Friend("mei", -200, Pose.Laugh, 1.25f, -400), LunchBox(Friend("mouse", 400, Pose.Hold, 1, -270, "🧀")), Post(-700)),
                "My lunch box was shut, so I [opened] it.", "I opened it. Lunch was over."),
            (Close(Place.River, Friend("duck", -240, Pose.Write, 1.25f, -400), Panel("letter", 380, 60, 520, 400, "#FFFBF0", Text("Qua…", 170, 0, 0, 480, weight: 800))), Close(Place.River, Friend("duck", -240, Pose.Cheer, 1.25f, -400), Panel("letter", 380, 60, 620, 400, "#FFFBF0", Text("Quack", 170, 0, 0, 600, weight: 800)), Post(-700, -300)),
                "Q, u, a … Duck [wrote] her first word.", "She wrote quack. What else?"),
            (Barber(Friend("🐾🦁", -100, Pose.Sit, 1.1f, -330).Floating(), Friend("mouse", 430, Pose.Hold, 1.3f, -400, Scissors)), Barber(AsOne(Enumerable.Range(0, 4).Select(i => AsOne(SideBySide(4 - i, 100).Select((x, j) => Oval(x - 100, 150 + i * 85, 120, 120, (i + j) % 2 == 0 ? "#FF8FC4" : "#8FE3FF", (i + j) % 2 == 0 ? "#E5509A" : "#3FA9E0"))))), Friend("🐾🦁", -100, Pose.Sit, .9f, -330).Floating().Feels(Feeling.Surprised), Pic("🎀", -100, 480, 170).Comes(.4f), Friend("mouse", 430, Pose.Cheer, 1.3f, -400), Post(-700)),
                "Lion was at the barber's, and he [got] a haircut.", "He got a tower, and a bow on top."),
            (Roof(Friend("🐈", -260, Pose.Sit, 1.3f, -230), Pic("☎️", 240, -90, 330).Wobbles(14, .2f)), Roof(Caller("🐈", -330, 1), Caller("🐈‍⬛", 330, -1), Post(-760, -110)),
                "Ring, ring! Cat [answered] the phone.", "She answered it. \"I'm on a roof, too!\" said the black cat."),
            (View(Place.Street, Mood.Rain, 1.4f, 0, 60, Friend("snail", -240, size: 1.5f, y: -400), Pic("🚏", 360, -90, 620), Pic("🕸️", 130, 0, 300)), Close(Place.Street, Pic("🚌", 1300, -60, 760).Moves(-270, -60, .1f, 1.2f), Friend("snail", 400, Pose.Cheer, 1.3f, -400), Post(-750)),
                "The bus was late. Snail [waited] for it.", "She waited for it, and she was still faster on foot."),
            (View(Place.Snow, Mood.Snow, 1.4f, 0, 60, Friend("🐧", -220, Pose.Wave, 1.4f, -400), Pic("⚪", 40, 150, 180), Pic("snowman", 420, -100, 640)), View(Place.Snow, Mood.Snow, 1.4f, 0, 60, Friend("🐧", -260, Pose.Fall, 1.4f, -400), Pic("snowman gasps", 420, -100, 640), Pic("⚪", 260, 60, 190).Moves(60, 160, .1f, 2), Post(-740)),
                "Penguin [threw] a snowball at the snowman.", "He threw one, and one came back."),
            (View(Place.Bedroom, 1.4f, 0, 60, Friend("🐘", -160, Pose.Sit, 1.8f, -400).Feels(Feeling.Sad), Oval(-78, -232, 84, 70, "#FF5A6AA0"), Stroke("M -205 -60 L -150 -92 M -50 -92 L 5 -60", 14, Color.Ink), Pic("🌡️", -275, -115, 220).Turned(90), Pic("💧", -75, -300, 90).Bobs(0, -40, .2f), Pic("🧻", 520, -270, 260)), View(Place.Bedroom, 1.4f, 0, 60, Friend("🐘", -160, Pose.Sneeze, 1.8f, -400), Pic("💨", 360, -60, 400).Mirrored(), Pic("🧻", 400, -100, 230).Moves(560, 200, .1f, .8f).Turns(500, .1f, .8f), Post(520)),
                "It snowed, and Elephant [got] a cold. A … a …", "Achoo! He got a cold, and we got the wind."),
            (Window(false, Friend("owl", -560, Pose.Think, 1.25f, -400)), Window(true, AsOne(Friend("owl", -500, Pose.Eyes, 1.25f, -400), Post(500))),
                "It was dark, so Owl [opened] the curtains.", "She opened them, and the sun said boo!"),
            (View(Place.Sea, 1.3f, 0, 60, Island(Frog(-150, Pose.UseATelescope, .75f, -30)), Waves(-110)), View(Place.Sea, 1.3f, 0, 60, Island(Frog(-150, Pose.Shrug, .65f, -35).Feels(Feeling.Surprised)).Moves(0, 150, .1f, .9f), Waves(-330), Post(-720, -300)),
                "On a blue island Frog [waited] to see the whale.", "He waited for her, and he sat on her!")), part,
            View(Place.Sea, Mood.Evening, 1.3f, 0, 60, Friend(Whale, 0, Pose.Swim, 2.3f, -620), LongLetter(170, 200, 560, Pose.Sing), Friend(Crab, -170, Pose.Wave, .85f, 90).Floating(), Pic("🎶", 480, 330, 230), Waves(-300)))
            .Ends(Green, "Dear everybody, I'm at sea. Love, Frog!"));
    }
}
