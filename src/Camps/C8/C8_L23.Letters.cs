using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// What Gull saw, words that lack a letter, and ten people who wrote, waited and got something.
public sealed partial class C8_L23
{
    static Node There(string name, Sprite picture, float x, float size = 400, params IEnumerable<IPiece?> found) => Choices.Standing(name, picture, x, size, found);

    static Node Somebody(string name, Node who, params IEnumerable<IPiece?> found) => Spot(name, who.Position.X, -90, 480, 640, who, found);

    static Node WhatGullSaw()
    {
        const float foot = -400;
        Node bored = Frog(-460, Pose.Sit, .85f, -250, wears: "🎩").Feels(Feeling.Bored);
        return ChangingPlace.OnPages(new C8_L23_V4_quiz(), Place.Sea, "rabbit",
            new("Its cork flew, and out came \"Hello!\"", "bottle", Shore(1.2f,
                There("shell", "🐚", -560, 330),
                There("bottle", Bottle, 0, 520, Pic(Glass, -60, -60, 700), Pic("cork", -60, 260, 170).Floating().Moves(-500, 420, .1f, .7f).Turns(400, .1f, .7f),
                    Written("Hello!", 330, 230, 560, 140).Comes(.3f)),
                There("barrel", Barrel, 620, 430)), "It was so dark in there!"),
            new("Who waited in all weathers?", "frog", View(new(Place.Beach, Mood.Rain), 1.2f, 0, 60,
                Pic("🪨", -460, -300, 360), Spot("frog", -460, 0, 460, 640, AsOne(bored), Frog(-460, Pose.UseATelescope, .85f, -250, wears: "🎩"), Pic("🐥", -460, 440, 170).Floating().Comes(.4f)),
                Somebody("crab", Friend(Crab, 130, size: 1, y: foot)), There("gull", Gull, 660, 460)), "Is that a ship? No, it's his thumb."),
            new("He thought it was a bus. But it rolled!", "penguin", AtSea(Mood.Snow,
                Somebody("snail", Friend("snail", -600, size: 1.2f, y: -230).Floating()), Somebody("turtle", Friend(Turtle, 620, size: 1.1f, y: -230).Floating()),
                Spot("penguin", 0, 20, 480, 600, AsOne(Friend("🐧", 0, Pose.Stand, 1, -90).Floating(), Pic(Bottle, 0, -130, 480).Floating()),
                    Pic(Bottle, 160, -60, 480).Floating().Turns(200, 0, 1), Friend("🐧", -60, Pose.Cheer, 1, -330).Floating(),
                    Pic("💦", 60, 330, 330).Floating().Comes(.1f))), "This bus is very wet."),
            new("It's bigger than an orange, and it was asleep.", "eye", Below(1.5f,
                Spot("eye", 60, 60, 1000, 700, Pic("whale sleeps", 30, 40, 1150), Pic("whale faces us", 30, 40, 1150), Pic("❗", 560, 360, 230).Floating().Comes(.2f)),
                There("orange", "🍊", -740, 300), There("shell", "🐚", 780, 300)), "Good morning! Is there any post?"),
            new("It brought the answer, and passengers got on.", "barrel", AtSea(Mood.Day,
                Spot("boat", "⛵", -600, -20, 480), Spot("ring", "🛟", 620, -80, 330),
                Spot("barrel", 0, -20, 480, 560, Pic(Barrel, 0, -20, 560).Floating(), Pic(Barrel, 0, -100, 560).Floating(), Friend("snail", -60, size: .75f, y: 130).Floating(),
                    Friend(Crab, 90, size: .5f, y: 130).Floating(), Pic("🐚", -120, 0, 140).Floating(), Pic("🐚", 110, -80, 140).Floating())), "Next stop: the shore!"));
    }

    // One letter is missing in each word, and wrong ones sink the ship.
    public Node V7()
    {
        const float middle = 260, size = 140;
        // The sea comes up to the letters.
        static Node Swims(float size, params IEnumerable<IPiece?> with) => AsOne([Friend(Whale, middle - 60, size: size, y: -150).Floating(), .. with, Waves(-30)]);
        (string Word, int Missing, Node Before, Node After, string Line, string Others)[] words =
        [
            ("shore", 2, Pic("🏖️", middle, 230, 480), AsOne(Pic("🏖️", middle, 230, 480), Friend(Crab, middle - 400, size: .8f, y: 20).Moves(middle - 300, 20, .2f, 1)), "Sand on one side, sea on the other.", "aeu"),
            ("cork", 1, Pic(Cork, middle, 250, 500), Pic(Cork, middle, 250, 500).Bobs(0, 90, .1f, .3f).Bobs(0, 90, .8f, .3f), "It keeps the letter dry.", "aiu"),
            ("bottle", 1, Pic(Bottle, middle, 250, 640), Pic(Bottle, middle, 250, 640).Turns(360, .1f, 1), "It's made of glass, and it travels.", "aei"),
            ("waited", 2, AsOne(Pic("🪨", middle, 40, 230), Frog(middle, Pose.Sit, .53f, 40, wears: Hat).Floating()),
                AsOne(Pic("🪨", middle, 40, 230), Frog(middle, Pose.Sit, .53f, 40, wears: Hat).Feels(Feeling.Asleep).Floating(), Pic("🐥", middle - 330, 90, 230), Pic("🐥", middle + 330, 90, 230)),
                "He did it for a year.", "aou"),
            ("opened", 2, AsOne(Pic(Glass, middle, 200, 460), Pic("cork", middle, 428, 100)),
                AsOne(Pic(Glass, middle, 200, 460), Pic("cork", middle, 428, 100).Moves(middle + 560, 300, .1f, .6f), Pic("✉️", middle - 330, 260, 300).Comes(.3f)),
                "She did it with a tooth.", "aiu"),
            ("got", 1, AsOne(Friend("mei", middle - 130, Pose.Beckon, .78f, 20).Floating(), Friend("👨🏻‍✈️", middle + 300, Pose.Hold, .74f, 20, "📦").Floating()),
                AsOne(Friend("mei", middle - 130, Pose.Hold, .78f, 20, "📦").Floating(), Friend("👨🏻‍✈️", middle + 300, Pose.Wave, .74f, 20).Floating(), Pic("🐸", middle - 130, 330, 150).Floating()),
                "The parcel came, and she … it!", "eiu"),
            ("answered", 3, Swims(1.3f, Pic("✉️", middle + 480, 230, 260).Floating()), Swims(1.3f, Pic("💌", middle + 480, 230, 330).Floating().Wobbles(14, .1f)), "A question came, and she did this. You can't hear the letter!", "cfv"),
            ("whale", 3, Swims(1.5f), Swims(1.5f, Pic("🐳", middle + 520, 60, 330).Floating(), Pic("❤️", middle + 390, 380, 150).Floating()), "She's the biggest friend on earth.", "nrt"),
        ];
        const string cargo = Crab, lost = "It's nice down here. Once more?";
        var part = new C8_L23_V7 { problems = [.. words.Select(w => Ask(w.Line, $"{w.Word[w.Missing]},{w.Word}"))] };
        var ship = ShipFor(part, cargo, lost, 5);
        // The right letters come first, in the order of the questions.
        Node[] right = [.. words.Select(w => DragCard($"{w.Word[w.Missing]}", size, size))];
        Node[][] wrong = [.. words.Select(w => w.Others.Select(letter => DragCard($"{letter}", size, size)).ToArray())];
        part.dragItemList = [.. right, .. wrong.SelectMany(cards => cards)];
        part.dragItems = [.. part.dragItemList.Select((card, i) => i < words.Length
            ? new Card { _identifier = card.Name, _rightaudio = Spoken("Snip! That fits."), _wrongaudio = Spoken("Glug! Not that one.") }
            : new Card { _identifier = card.Name })];
        // What the word says stands on an island, and goes on when the word is whole.
        var pictures = AsOne([new TurnsWithQuestions(), .. words.Select((w, i) => Later(AsOne([
                w.Word is "answered" or "whale" ? null : Near("island", middle, -150, 1900), Until(w.Before, w.After),
                // A box for each letter that was found.
                .. Enumerable.Range(0, i).Select(box => Pic("📦", -760 + box % 4 * 72, 50 + box / 4 * 66, 84).Floating())])))]);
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
            Landscape(new(Place.Sea), 1.2f, 0, 90),
            ship,
            pictures,
            Group("slot", middle, -110, 0, 0, rows.Zip(words, (row, w) => Later(Group(w.Word, 0, 0, 0, 0, row)))),
            Group("card", middle, -280, 0, 0, words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
                wrong[i].Append(right[i])
                    .OrderBy(card => card.Name, StringComparer.Ordinal)
                    .Select((card, at) => Home(card, SideBySide(4, size + 50).ElementAt(at))))))),
            LostShip(cargo, lost, 5, part.EndOnClick)));
    }

    public Node V8()
    {
        var part = new C8_L23_V8();
        return Voiced(WithCounter(SentenceBoards.OnPages(part, Place.Sea, ["threw", "opened", "got", "answered", "waited", "wrote"],
            (Page(Place.Beach, Frog(-300, Pose.Hold, 1.4f, holds: Bottle), Pic("🌊", 500, -130, 460)), Page(Place.Beach, Frog(-460, Pose.Throw, 1.4f, holds: Bottle).FacingRight(), Pic(Bottle, -100, 200, 330).Floating().Moves(520, 0, .1f, .8f), Pic("👋🏻", 520, 260, 230).Floating().Comes(.8f)),
                "Splash! He [threw] it into the sea.", "He threw it, and it waved."),
            (Page(Place.UnderSea, Lady(-360, 2.1f, -340), Pic(Glass, 360, -30, 640), Pic("cork", 360, 290, 150).Floating()), Page(Place.UnderSea, Lady(-360, 2.1f, -340), Pic(Glass, 260, -30, 640), Pic("🐟", 640, 130, 430).Floating(), Pic("cork", 260, 290, 150).Floating().Moves(620, 270, .1f, .3f), Pic("💫", 640, 360, 190).Floating().Comes(.4f)),
                "The cork flew, because she [opened] the bottle.", "She opened it and said sorry to the fish."),
            (Page(Place.Island, Friend(Turtle, -330, size: 1.5f), Pic("📦", 360, -130, 460)), Page(Place.Island, Friend(Turtle, -380, size: 1.5f).Feels(Feeling.Surprised), Pic("open-box", 360, -180, 500), Frog(360, Pose.Cheer, .8f, -90).Floating()),
                "The postman came, and she [got] a parcel.", "She got a parcel, and it croaked."),
            (Page(new Backdrop(Place.Beach, Mood.Evening), Pic("🪨", 0, -260, 360), Frog(0, Pose.Sit, .85f, -230, wears: Hat)), Page(new Backdrop(Place.Beach, Mood.Evening), Pic("🪨", 0, -260, 360), Frog(0, Pose.Sit, .85f, -230, wears: "🎩"), Pic("🐦", -430, 200, 300).Floating().Moves(-560, 330, .1f, 1.5f), Pic("🐦", 430, 160, 300).Floating().Moves(600, 330, .1f, 1.5f), Pic("🐦", 330, -170, 300)),
                "Three eggs lay on his hat. So he [waited].", "He waited until they could fly."),
            (Page(Place.Sea, Friend(Whale, 60, size: 2.2f, y: -420), LongLetter(-620, 60, 560), Pic("❓", -360, 330, 230).Floating(), Waves(-150)), Page(Place.Sea, Friend(Whale, 0, size: 2.4f, y: -420), Pic("🌴", -60, 340, 330).Floating(), Frog(230, Pose.Shrug, .55f, 120).Floating().Feels(Feeling.Surprised), Waves(-180)),
                "\"Guess!\" she [answered] when Frog asked her name.", "She answered: I'm the island you sat on."),
            (Page(new Backdrop(Place.Beach, Mood.Night), Friend(Crab, -360, size: 1.5f), Pic("🐚", 330, -120, 560).Wobbles(10, .3f)), Page(new Backdrop(Place.Beach, Mood.Night), Friend(Crab, -300, size: 1.5f).Feels(Feeling.Surprised), Pic("🐚", 60, -60, 430).Floating(), Pic("🌊", 560, 60, 560).Floating().Comes(.3f)),
                "\"Hello?\" he [answered] when the shell rang.", "He answered, and it was the sea."),
            (Page(Place.Garden, Friend("pip", -160, Pose.Write, 1.4f), Written("Dear Frog, …", 400, 130, 560, 84)), Page(Place.Garden, Friend("pip", -360, Pose.Cheer, 1.4f), Pic("💌", 300, -60, 520), Pic("🪱", 300, 200, 330).Floating().Wobbles(12, .1f)),
                "\"Dear Frog, …\" She [wrote] him two pages.", "She wrote about a worm."),
            (Page(Place.UnderSea, Friend(Squid, -330, size: 1.6f), Pic("🎁", 330, -130, 500)), Page(Place.UnderSea, [Friend(Squid, -430, Pose.Cheer, 1.6f), .. SideBySide(3, 280).Select((x, i) => Pic("🧦", 340 + x, -60, 330).Comes(.1f + i * .3f))]),
                "Squid got a present and [opened] it. Rip!", "Three socks? She has ten arms!"),
            (Page(new Backdrop(Place.Street, Mood.Night), Friend("snail", -200, size: 1.4f), Pic("🚏", 330, -30, 640)), Page(Place.Street, Friend("snail", -330, Pose.Cheer, 1.4f), Pic("🚌", 1200, -60, 640).Moves(400, -60, .1f, 1.2f)),
                "The last bus was at six. She [waited] all night.", "She waited for the first one."),
            (Page(Place.Party, Friend(Crab, -160, size: 1.4f), Pic("🥇", 460, 30, 430).Floating()), Page(Place.Party, AsOne(Friend(Crab, 0, Pose.Cheer, 1.4f), Pic("🥇", 0, -160, 230).Floating()).Moves(300, 0, .1f, .7f).Moves(-300, 0, .9f, .9f)),
                "Who carried all the post? He [got] a medal.", "He got it, and he danced sideways.")), part,
            AtSea(Mood.Evening, Friend(Whale, -260, size: 2.3f, y: -420), LongLetter(480, 60, 820, Pose.Sing), Pic("🎶", 760, 330, 230).Floating()))
            .Ends(Green, "Dear everybody, I'm at sea. Love, Frog!"));
    }
}
