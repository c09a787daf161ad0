using static Kestova.Camps.Habits;

namespace Kestova.Camps;

// What everybody needs in the morning, and ten words from one breakfast.
public sealed partial class C7_L01
{
    public Node V4()
    {
        Node Thing(string name, Sprite picture, float x, float size = 380) => Spot(name, picture, x, Ground + size * .46f, size, thing => thing);
        Node dirty = Pic("muddy elephant stands", -480, -40, 760), prickly = Friend("dad", -480, Pose.Stand, 1.05f).OnFace(Pic("🦔", 0, 0, 0), .36f, .8f), pale = Friend("pip", -480, Pose.Stand, 1.3f);
        const string hint = "Careful! The last one is the opposite.";
        var part = new C7_L01_V4
        {
            intermediateIdxForFinalContent = 2 * Words.Length - 1,
            intermediateFinalContent = hint,
            intermediateFinalClip = Spoken(hint, "mei"),
        };
        return AskOnPages(part, Place.Bathroom, "jun",
            new("Who is so dirty? She must …", "have a shower", Page(Place.Bathroom,
                dirty,
                Spot("have a shower", 230, 110, 420, 560, Pic("🚿", 230, 170, 460).Floating(),
                    new Instead { of = dirty },
                    Pic("🚿", -60, 380, 300).Floating(), Friend("🐘", -260, Pose.Cheer, 1.5f), AsOne(Drops(-260)), Pic("🫧", -760, 130, 260).Floating().Comes(.4f), Pic("🫧", 470, 60, 300).Floating().Comes(.7f)),
                Thing("shave", "🪒", 700)),
                "Now she's clean, and the bathroom is full of water!"),
            new("Dad has a beard like a hedgehog. He must …", "shave", Page(Place.Bathroom,
                prickly,
                Thing("lipstick", "💄", 60),
                Spot("shave", 560, -130, 430, 480, Pic("🪒", 560, -130, 480),
                    new Instead { of = prickly },
                    Friend("dad", -480, Pose.Cheer, 1.05f), Friend("🦔", -60, Pose.Stand, .9f).Walks(760, .2f), Pic("🪒", 560, 130, 330).Floating())),
                "It was a hedgehog!"),
            new("Pip wants a red mouth, too. What does she take?", "lipstick", View(new(Place.Bathroom), 1.4f, 300, 0,
                pale,
                Thing("shave", "🪒", 620),
                Spot("lipstick", 100, -130, 400, 480, Pic("💄", 100, -130, 470),
                    new Instead { of = pale },
                    Friend("pip", -480, Pose.Cheer, 1.3f).Painted(.18f), Pic("💋", 100, 130, 230).Floating().Comes(.3f), Pic("💋", 360, 260, 170).Floating().Comes(.6f))),
                "Kisses for everybody!"),
            new("Jun eats an egg every day. Which word is that?", "always", Page(Place.Kitchen,
                Friend("jun", -560, Pose.Eat, 1.2f, holds: "🥚"),
                Week("always", Always, 60, Friend("🐔", 330, Pose.Cheer, .7f).Comes(.2f), Pic("🥚", -230, -270, 190).Comes(.5f), Pic("🥚", 60, -290, 170).Comes(.8f)),
                Week("never", Never, 640)),
                "The hen is always busy."),
            new("Do fish wear shoes?", "never", Page(Place.UnderSea,
                Pic("🐠", -560, 60, 480), Pic("👟", -560, -290, 260),
                Week("always", Always, 60),
                Week("never", Never, 640, Friend("🐙", -180, Pose.Hold, .85f, -400, "👟").Comes(.3f))),
                "Fish never do. But the octopus needs eight!"))
            .LooksFirst([.. Words.Zip(Explained(), (word, page) => (new[] { ("", word.Sentence) }, page.With(Sign(word.Text, 330, 330, 90))))]);

        static Node Week(string name, Sprite sheet, float x, params IEnumerable<IPiece?> found) => Spot(name, x, 60, 480, 480, Pic(sheet, x, 60, 500).Floating(), [Pic(sheet, x, 60, 500).Floating().Wobbles(5, .1f), .. found]);
    }

    static Node[] Explained() =>
    [
        Page(Place.Bathroom, Shower("jun", -300, Feeling.Laughs)),
        Page(Place.Bathroom, Friend("dad", -300, Pose.Stand, .95f).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Pic("🪒", 330, -120, 400)),
        Page(Place.Bathroom, Friend("mum", -300, Pose.Stand, .95f).Painted(), Big("💄", 330, -120, 420)),
        Page(Place.Kitchen, Big(Always, -330, -90, 500), Friend("jun", 330, Pose.Eat, 1, holds: "🥚")),
        Page(Place.UnderSea, Big(Never, -330, -90, 500), Pic("🐠", 330, 20, 400), Pic("👟", 330, -300, 230)),
    ];

    // What a word means happens as soon as it is written.
    public Node V8()
    {
        static Node At(Place place, params IEnumerable<IPiece?> there) => View(new(place), 1.3f, 0, 150, Group("there", 0, 140, 0, 0, there));
        (string Word, Sprite Picture, string Line, string Reply, Node Waits, Node Then)[] spelled =
        [
            ("bed", "🛏️", "You wake up in it.", "In bed! Pip is asleep again.",
                At(Place.Bedroom, Pic("🛏️", -230, -60, 720)),
                At(Place.Bedroom, Friend("pip", -230, Pose.SleepInBed, 1.15f))),
            ("soap", "🧼", "It makes your hands clean.", "Soap! The bubbles are flying away.",
                At(Place.Bathroom, Friend("jun", -560, Pose.Shrug, 1), Pic("🧼", 30, -130, 440)),
                At(Place.Bathroom, Friend("jun", -560, Pose.Wash, 1), Pic("🫧", -60, 60, 360).Floating().Comes(.1f), Pic("🫧", 230, 190, 260).Floating().Comes(.4f))),
            ("comb", "🪮", "Dad's hair needs it.", "A comb. Now he looks like Dad!",
                At(Place.Bathroom, Friend("dad", -560, Pose.Stand, .82f).Uncombed(), Pic("🪮", 30, -120, 440)),
                At(Place.Bathroom, Friend("dad", -400, Pose.Comb, .84f).Feels(Feeling.Happy))),
            ("cup", YellowCup, "Mum holds it with two hands.", "Her cup. And this time it's the right one!",
                At(Place.Kitchen, Friend("mum", -560, Pose.Beg, .86f), Pic(YellowCup, 30, -140, 440)),
                At(Place.Kitchen, Friend("mum", -300, Pose.Drink, .92f, holds: YellowCup))),
            ("tea", "tea bag", "What is in it?", "Tea! Careful, it's hot.",
                At(Place.Kitchen, Pic("🫖", -420, -90, 560), Pic("tea bag", 130, -100, 400)),
                At(Place.Kitchen, Pic("🫖", -420, 60, 560).Floating().Turns(30, .1f, .4f), Pic(Tea, 120, -160, 430))),
            ("egg", "🥚", "It comes from a hen.", "An egg. Oh, hello, chick!",
                At(Place.Farm, Friend("🐔", -530, Pose.Stand, 1.25f), Pic("🥚", 60, -150, 420)),
                At(Place.Farm, Friend("🐔", -530, Pose.Cheer, 1.25f), Friend("🐥", 60, Pose.Cheer, 1.1f))),
            ("toast", "toast", "It's brown and warm, and it jumps out.", "Toast! Mouse wants to jump, too.",
                At(Place.Kitchen, Pic("toast", -230, -110, 520)),
                At(Place.Kitchen, Pic("toast", -230, -110, 420).Moves(-230, 230, .1f, .4f), Friend("mouse", -560, Pose.Jump, .9f).Comes(.3f))),
            ("coat", "🧥", "It's cold outside. Put it on.", "A coat. Now Fox is warm!",
                At(Place.Snow, Friend("fox", -560, Pose.Shoulders, .92f).Trembles(), Pic("🧥", 30, -80, 520)),
                At(Place.Snow, Friend("fox", -300, Pose.Cheer, .92f).PutsOn("🧥"))),
            ("bag", "🎒", "Your books are in it.", "The bag. And Pip is on it!",
                At(Place.Room, Friend("mei", -560, Pose.Shrug, 1.05f), Pic("🎒", 30, -110, 480)),
                At(Place.Room, Friend("mei", -560, Pose.Laugh, 1.05f), Pic("🎒", 30, -110, 480), Friend("pip", 30, Pose.Cheer, .6f, 60).Floating().Meant())),
            ("bus", "🚌", "Hurry! It's at the corner.", "The bus! Wait for Dad!",
                At(Place.Street, Pic("🚌", -200, -40, 860)),
                At(Place.Street, Pic("🚌", -200, -40, 860).Moves(-1200, -40, .7f, 1.2f), Friend("dad", 330, Pose.Run, .85f).Walks(-200, .1f))),
        ];
        const string letters = "abcdegmopstu", opening = "Ten things from one morning. Tap the letters!";
        var word = Text("", 1, 0, 0, 0);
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
            cardTransList = [.. InRows(letters.Length, 3, 150, 150, 728, 110).Select((at, i) => CardNode($"{letters[i]}", 140, 140, at.X, at.Y))],
            problems = [.. spelled.Select(s => Ask(s.Line, string.Join(',', s.Word.ToCharArray())).Reply(s.Reply))],
        };
        Node[] bed = [Friend("mum", -500, Pose.Stand, .92f).Feels(Feeling.Asleep), Friend("dad", 60, Pose.Stand, .92f).Feels(Feeling.Asleep).Uncombed()];
        var scene = On(Place.Kitchen, Scene(part, [Later("opening", AsOne(bed)), .. part.quizItemsList, Later(word), .. part.cardTransList, part.wrongSign]));
        scene["opening"].Show();
        // All that was written hangs on a line.
        scene.Add(Scenic.Cord("#C98E5C", 8, new(-600, 512), new(440, 512)));
        foreach (var (i, x) in SideBySide(10, 100).Index()) scene.Add(Named($"thing {i}", Pic(spelled[i].Picture, x - 90, 462, 92).Floating()).With(answer: i + 1));
        return Large(WithCounter(scene, part, Page(Place.Street,
                AsOne(Pic("🚌", 40, -30, 1000), Pic(Tea, 60, 350, 230).Floating()),
                Friend("mum", -760, Pose.Wave, .9f), Friend("pip", 700, Pose.Wave, 1.1f)))
            .Ends("mum", "Goodbye! And where is my cup?"), 104);

        Node PlaceFor(float x, int letter)
        {
            var written = Text("", 130, 0, 0, 156, 156, weight: 800);
            written.Add(new WrittenLetter { word = word.Get<Label>(), letter = letter });
            return Group("place", x - 200, -280, 156, 156, new Shape { Color = "#FFFDF5", Radius = 34, Border = 8, BorderColor = "#8FC7E8", Touchable = false }, written);
        }
    }
}
