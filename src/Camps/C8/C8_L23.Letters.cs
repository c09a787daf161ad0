using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words that lack a letter, and ten people who wrote, waited and got something.
public sealed partial class C8_L23
{
    // One letter is missing in each word. Wrong ones sink the ship, and so does whatever the right ones load.
    public Node V7()
    {
        const float middle = 400, size = 140;
        static Node Sea() => Flat("water", 0, -300, 2000, 600, "#2F9BE8", 0);
        static Node Stands(Sprite thing, float size) => Pic(thing, middle, size / 2 - 10, size).Floating();
        static Node Swims(Pose pose, params IEnumerable<IPiece?> with) => AsOne([Friend(Whale, middle, pose, 1.05f, -130).Floating(), .. with, Sea()]);
        (string Word, int Missing, Node Before, Node After, string Line, string Others)[] words =
        [
            ("shore", 2, AsOne(Frog(middle + 230, size: .72f, y: 10).Floating(), Oval(middle + 370, 10, 330, 90, "#3AA4EC")), AsOne(Frog(middle + 230, Pose.Dance, .72f, 10).Floating(), Oval(middle + 370, 10, 330, 90, "#3AA4EC"), Pic("💦", middle + 400, 130, 190).Floating()), "Sand on one side, sea on the other.", "iuy"),
            ("cork", 1, Stands(Cork, 400), Stands(Cork, 400).Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f), "It sits in a bottle's neck and keeps the letter dry.", "aiu"),
            ("bottle", 1, Pic(Bottle, middle, 210, 520).Floating(), Pic(Bottle, middle, 210, 520).Floating().Turns(360, .1f, 1), "It's made of glass, and it travels.", "iuy"),
            ("waited", 2, Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Bored), AsOne(Bearded(Frog(middle, Pose.SitOnTheGround, .74f, 10).Floating()).Feels(Feeling.Asleep), Pic("🕸️", middle + 230, 260, 230).Floating()), "He did it for a year, and his beard grew.", "aou"),
            ("opened", 2, AsOne(Friend("rabbit", middle - 90, Pose.Hold, .66f, 10, Posted).Floating(), Pic("cork", middle - 90, 222, 100).Floating()), AsOne(Friend("rabbit", middle - 90, Pose.Cheer, .66f, 10).Floating(), Stands("✉️", 250).At(middle + 230, 110)), "The cork is between her teeth. She did it!", "aou"),
            ("got", 0, AsOne(Friend("mei", middle - 170, Pose.Beckon, .68f, 10).Floating(), Friend("👨🏻‍✈️", middle + 190, Pose.Hold, .68f, 10, "📦").Floating()),
                AsOne(Friend("mei", middle - 170, Pose.Hold, .68f, 10, "📦").Floating(), Friend("👨🏻‍✈️", middle + 190, Pose.Wave, .68f, 10).Floating()),
                "The parcel came, and she … it!", "kvz"),
            ("answered", 3, Swims(Pose.Think, Pic("❓", middle + 380, 260, 230).Floating()), Swims(Pose.Laugh, Pic("💌", middle + 380, 230, 300).Floating().Wobbles(14, .1f)), "A question came, and she did this. You can't hear the letter!", "cfv"),
            ("whale", 3, Swims(Pose.Cheer), Swims(Pose.Jump, AsOne(Friend(Crab, 0, Pose.Wave, .5f, 20).Floating(), Pic("🛶", 0, 0, 360).Floating()).At(-130, 20).Moves(40, 20, .1f, 2), Pic("❤️", middle + 360, 330, 190).Floating()), "She's the biggest friend on earth.", "nrt"),
        ];
        // What each word brings on board.
        (Sprite Thing, float X, float Y, float Size)[] loads = [("🧳", -700, 130, 170), ("🐄", -500, 150, 250), ("🎹", -330, 130, 220), ("🛁", -620, 260, 210), ("🗿", -440, 290, 220), ("🐘", -560, 420, 250), ("🎂", -330, 290, 170)];
        const string cargo = Crab, lost = "It's nice down here. Once more?";
        var part = new C8_L23_V7 { problems = [.. words.Select(w => Ask(w.Line, $"{w.Word[w.Missing]},{w.Word}"))] };
        var ship = ShipFor(part, cargo, lost, 5).At(-520, 190).With(new MovesWithQuestions { At = [.. words.Select((_, i) => (Vector2?)new Vector2(-520, 190 - i * 14))], Seconds = .6f });
        ship.Size = new(860, 860);
        // The right letters come first, in the order of the questions.
        Node[] right = [.. words.Select(w => DragCard($"{w.Word[w.Missing]}", size, size))];
        Node[][] wrong = [.. words.Select(w => w.Others.Select(letter => DragCard($"{letter}", size, size)).ToArray())];
        part.dragItemList = [.. right, .. wrong.SelectMany(cards => cards)];
        part.dragItems = [.. part.dragItemList.Select((card, i) => i < words.Length
            ? new Card { _identifier = card.Name, _rightaudio = Spoken("Snip! That fits."), _wrongaudio = Spoken("Glug! Not that one.") }
            : new Card { _identifier = card.Name })];
        // What the word says stands on a sandbank, and goes on when the word is whole.
        var pictures = AsOne([new TurnsWithQuestions(), .. words.Select((w, i) => Later(AsOne(
            [
                w.Word is "answered" or "whale" ? null : Oval(middle, 0, 800, 110, "#FBE3A6", "#E3BD74"),
                Until(w.Before, w.After),
            ])))]);
        var loaded = WithEachQuestion(words.Select((_, i) => AsOne(loads.Take(i).Select(load => Pic(load.Thing, load.X, load.Y + 40 - i * 14, load.Size).Floating()))));
        var rows = words.Select(w =>
        {
            var step = Math.Min(size + 16, 1250f / w.Word.Length);
            var across = step - 14;
            return w.Word.Select((letter, i) =>
            {
                var x = SideBySide(w.Word.Length, step).ElementAt(i);
                return i != w.Missing
                    ? Panel("letter", x, 0, across, size, Color.White, Text($"{letter}", 104, 0, 0, across, size, weight: 800))
                    : Group(w.Word, x, 0, across, size,
                        new Shape { Color = Color.White.Fade(.75f), Radius = 40, Border = 8, BorderColor = Color.Yellow },
                        Later("right", Panel("", 0, 0, across, size, "#FFE9A8", new Springy(), new TellsOn { pictures = pictures }, Text($"{letter}", 104, 0, 0, across, size, weight: 800))));
            }).ToArray();
        }).ToArray();
        part.slotItemList = [.. rows.Zip(words, (row, w) => row[w.Missing])];
        part.slotItems = [.. words.Select(w => new Card { _identifier = w.Word })];
        return On(Place.Sea, Scene(part,
            Box(0, 300, 1960, 620, 0, "#8FD0FA", "#E4F6FF"), Pic("☁️", 130, 400, 330).Floating(),
            ship, loaded, Sea(),
            pictures,
            Group("slot", 260, -110, 0, 0, rows.Zip(words, (row, w) => Later(Group(w.Word, 0, 0, 0, 0, row)))),
            Group("card", 260, -280, 0, 0, words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
                wrong[i].Append(right[i])
                    .OrderBy(card => card.Name, StringComparer.Ordinal)
                    .Select((card, at) => Home(card, SideBySide(4, size + 50).ElementAt(at))))))),
            LostShip(cargo, lost, 5, part.EndOnClick)));
    }

    public Node V8()
    {
        var part = new C8_L23_V8();
        static Node At(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.4f, 0, 60, with);
        static Node Roof(params IEnumerable<IPiece?> with) => View(new(Place.Street, Mood.Night), 1.2f, 0, 260, [Glowing("🌕", 330, 230, 400), .. with, Box(0, -330, 2000, 240, 0, "#B5503F", "#7E3329"), .. SideBySide(19, 150).Select(x => Oval(x, -230, 150, 110, "#C9604C", "#96402F"))]);
        static Node Island(Node frog) => AsOne(Pic("whale rests", 60, -250, 1250).Floating(), Pic("🌴", 130, 140, 400).Floating(), frog);

        return Voiced(WithCounter(SentenceBoards.OnPages(part, Place.Kitchen, ["threw", "opened", "got", "answered", "waited", "wrote"],
            (At(Place.Kitchen, Friend("panda", -200, Pose.Hold, 1.25f, -400, "pancake"), Friend("fox", 480, Pose.Wave, 1, -400)), At(Place.Kitchen, Friend("panda", -200, Pose.Cheer, 1.25f, -400), Friend("fox", 480, Pose.Fall, 1, -400), Pic("pancake", -60, 300, 300).Floating().Moves(480, 190, .1f, .7f)),
                "Catch! Panda [threw] a pancake at Fox.", "He threw it, and Fox has a new hat."),
            (At(Place.Classroom, Friend("mei", -200, Pose.Think, 1.25f, -400), Pic("lunch-box", 400, -170, 500)), At(Place.Classroom, Friend("mei", -200, Pose.Laugh, 1.25f, -400), Friend("mouse", 400, Pose.Hold, .8f, -130, "🧀").Floating(), Pic("lunch-box", 400, -170, 500)),
                "Her lunch box was shut, so Mei [opened] it.", "She opened it. Lunch was over."),
            (View(new(Place.Street, Mood.Rain), 1.4f, 0, 60, Friend("snail", -240, size: 1.4f, y: -400), Pic("🚏", 400, -60, 680)), At(Place.Street, Pic("🚌", 1300, -60, 760).Moves(330, -60, .1f, 1), Friend("snail", -330, Pose.Cheer, 1.3f, -400)),
                "The bus was late. Snail [waited] for it.", "She waited for it, and she was still faster on foot."),
            (At(Place.Bathroom, Friend("🐾🦁", -100, Pose.Sit, 1.4f, -400), Friend("mouse", 430, Pose.Hold, 1.3f, -400, "✂️")), At(Place.Bathroom, Friend("🐾🦁", -100, Pose.Sit, 1.4f, -400).Feels(Feeling.Surprised), Pic("🎀", -250, 330, 260).Floating().Comes(.1f), Pic("🎀", 60, 330, 260).Floating().Comes(.4f), Pic("🪞", 460, -60, 520)),
                "Lion was at the barber's, and he [got] new hair.", "He got two bows, too."),
            (Roof(Friend("🐈", -200, Pose.Sit, 1.2f, -230), Pic("☎️", 240, -110, 300).Floating().Wobbles(14, .2f)), Roof(Friend("🐈", -260, Pose.Cheer, 1.2f, -230), Friend("🐈‍⬛", 260, Pose.Cheer, 1.1f, -230), Pic("🎶", 0, 300, 230).Floating()),
                "\"I'm on the roof!\" Cat [answered] on the phone.", "She answered, and then they sang."),
            (At(Place.Classroom, Friend("duck", -240, Pose.Write, 1.25f, -400), Panel("letter", 380, 60, 520, 400, "#FFFBF0", Text("Qu…", 170, 0, 0, 480, weight: 800))), At(Place.Classroom, Friend("duck", -240, Pose.Cheer, 1.25f, -400), Panel("letter", 380, 60, 620, 400, "#FFFBF0", Text("Quack", 170, 0, 0, 600, weight: 800))),
                "Q, u, a … Duck [wrote] her first word.", "She wrote quack. What else?"),
            (View(new(Place.Snow, Mood.Snow), 1.4f, 0, 60, Friend("🐧", -220, Pose.Hold, 1.3f, -400, "⚪"), Pic("snowman", 400, -120, 600)), View(new(Place.Snow, Mood.Snow), 1.4f, 0, 60, Friend("🐧", -220, Pose.Fall, 1.3f, -400), Pic("snowman gasps", 400, -120, 600), Pic("⚪", 330, 0, 200).Floating().Moves(-180, 200, .2f, .5f), Pic("💥", -180, 200, 260).Floating().Comes(.7f)),
                "Penguin [threw] a snowball at the snowman.", "He threw one, and one came back."),
            (View(new(Place.Bedroom), 1.4f, 0, 60, Friend("🐘", -160, Pose.Sit, 1.8f, -400).Feels(Feeling.Sick), Pic("🧻", 460, -230, 300)), View(new(Place.Bedroom), 1.4f, 0, 60, Friend("🐘", -160, Pose.Sneeze, 1.8f, -400), Pic("💨", 360, -60, 400).Floating().Mirrored(), Pic("🧻", 400, -100, 230).Floating().Moves(560, 200, .1f, .8f).Turns(500, .1f, .8f)),
                "It snowed, and Elephant [got] a cold. A … a …", "Achoo! He got a cold, and we got the wind."),
            (View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, [Box(220, 440, 1060, 36, 18, "#E0AA70", "#A9683A"), .. SideBySide(7, 126).Select(x => Box(220 + x, 60, 130, 740, 30, "#7B5BD6", "#5A3FB0")), Friend("owl", -300, Pose.Pull, 1.2f, -400, "empty hands").AtIt().FacingRight()]), View(new(Place.Bedroom), 1.5f, 0, 60, Box(220, 60, 780, 700, 20, "#FFFFFF", "#DCE6F5"), Box(220, 60, 700, 620, 10, "#8FD0FA", "#E4F6FF"), Pic("🌞", 220, 40, 580).Floating(), Box(-190, 60, 130, 740, 30, "#7B5BD6", "#5A3FB0"), Box(630, 60, 130, 740, 30, "#7B5BD6", "#5A3FB0"), Friend("owl", -300, Pose.Eyes, 1.2f, -400)),
                "It was dark, so Owl [opened] the curtains.", "She opened them, and the sun said boo!"),
            (View(new(Place.Sea), 1.3f, 0, 60, Island(Frog(-150, Pose.UseATelescope, .75f, -30).Floating()), Waves(-110)), View(new(Place.Sea), 1.3f, 0, 60, Island(Frog(-150, Pose.Shrug, .65f, -35).Feels(Feeling.Surprised).Floating()).Moves(0, 90, .1f, .9f), Waves(-250)),
                "On a blue island Frog [waited] for the whale.", "He waited for her, and he sat on her!")), part,
            AtSea(Mood.Evening, Friend(Whale, 0, Pose.Swim, 2, -560).Floating(), LongLetter(60, 170, 480, Pose.Sing), Pic("🎶", 430, 300, 230).Floating()))
            .Ends(Green, "Dear everybody, I'm at sea. Love, Frog!"));
    }
}
