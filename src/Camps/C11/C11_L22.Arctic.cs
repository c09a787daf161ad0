using static Kestova.Camps.Asking;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The letter goes to the ice, and the polar bear comes to visit the class.
public sealed partial class C11_L22
{
    // Pip brings the letter.
    public Node V5() => AskOnPages(Place.Snow, "pip",
        new("He's white, and his garden is made of ice.", "polar bear",
            Arctic(1.2f, Mood.Night,
                Floe(60, -330, 700), Floe(660, -360, 480), Other("seal", "🦭", 660, -200, 400),
                Spot("polar bear", 60, 20, 460, 760, Bear(60, Pose.Stand, 1.45f, -330), Bear(60, Pose.Hold, 1.45f, -330, "✉️").Feels(Feeling.Happy), Pic("❤️", 330, 330, 170).Floating().Comes(.3f)),
                Friend("pip", -580, Pose.Row, 1.15f, -400)), "He got our letter."),
        new("Half a sandwich lies in the bin. What a pity! What is it?", "waste",
            OnTheIce(1.5f, Mood.Evening, Other("igloo", "igloo", 560, -110, 560),
                Spot("waste", -460, -40, 520, 660,
                    AsOne(Pic(HalfSandwich, -460, 190, 330).Floating(), Pic("recycling-bin", -460, -120, 540), Bear(60, Pose.Point, 1.5f, -380)),
                    Pic("recycling-bin", -460, -120, 540), Bear(60, Pose.Eat, 1.5f, -380, HalfSandwich))), "Next time make a smaller one, Fox!"),
        new("Bus, tram or train: what's the word for all of them?", "public transport",
            Street(1.25f, Mood.Night | Mood.Snow,
                Other("sledge", "🛷", -760, -230, 330),
                Spot("public transport", 180, -60, 1480, 560,
                    AsOne(Pic("🚋", 230, 10, 620), Pic("🚆", 740, -60, 500), Pic("🚌", -300, -80, 640)),
                    Pic("🚋", 230, 10, 620).Bobs(0, 30, .4f), Pic("🚆", 740, -60, 500).Bobs(0, 30, .7f), FullBus(-300, -80, 640).Bobs(0, 30, .1f), Bear(230, Pose.Beckon, 1.1f, -420).Comes(.2f))), "All aboard!"),
        new("It has three arms, but it never hugs you.", "windmill",
            OnTheIce(1.3f, Mood.Night,
                Spot("windmill", -340, 100, 560, 860,
                    AsOne(Pic(SnowMill, -340, 100, 880), Pic("igloo", 190, -130, 460), Friend("mouse", 600, Pose.Shrug, 1.5f, -360)),
                    Pic(SnowMill, -340, 100, 880).Wobbles(3, .1f, .4f), Pic(Lamplight, 130, -100, 1000).Floating(), Pic("igloo", 190, -130, 460).Lit("#FFE27A"), BearHugs("mouse", 600, 1.3f, -380)),
                Other("whale", "🐳", -800, -60, 280)), "It's too busy. But Polar Bear isn't!"),
        new("It isn't one sunny day. It's thirty years of weather.", "climate",
            View(new(Place.Garden, Mood.Snow), 1.5f, 0, 60,
                Other("sun", "☀️", -740, 250, 330),
                Spot("climate", 420, 60, 720, 720,
                    AsOne(Pic(Climate, 420, 60, 760).Floating(), Friend("fox", -360, Pose.SitOnTheGround, 1.7f, -400, "🥤").PutsOn("🕶️")),
                    Pic(Climate, 420, 60, 760).Floating().Wobbles(5, .1f), Friend("fox", -360, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Scared).PutsOn("🧣").Trembles())), "Now you know it better than Fox."));

    public Node V6()
    {
        var onIce = Bear(0, Pose.Shoulders, 1, -70).Feels(Feeling.Worried);
        (string Before, string Word, string After, string Line, string Reply, (string, string)[] Wrong, Node Seen, Node[] Then)[] letter =
        [
            ("Dear polar", "bear", ",", "\"Dear polar …\": how does the letter begin?", "Dear polar bear! He'll be so happy.", [],
                Class(1.3f, Friend("mei", -420, Pose.Write, 1.1f, -130)),
                [Bear(330, Pose.Wave, .95f, -70).Comes(.1f)]),
            ("We should plant more", "trees", ".", "\"We should plant more …\" They have leaves.", "Trees! Panda has planted four.", [("tree", "Only one? We want a whole forest!")],
                View(new(Place.Garden, Mood.Evening), 1.35f, 0, 160, Friend("panda", -600, Pose.Plant, 1.15f, -100)),
                [.. SideBySide(4, 310).Select((x, i) => Pic("🌳", x + 280, 170, 420).Comes(.1f + i * .2f))]),
            ("If the", "ice", "melts, you will lose your home.", "\"If the … melts, you will lose your home.\"", "Ice! Please stay, dear ice.", [("snow", "Snow melts, too. But he stands on something hard.")],
                View(new(Place.Snow, Mood.Snow), 1.45f, 0, 200, [AsOne(Sea()).At(0, 60), Floe(0, -80, 460), onIce]),
                [AsOne(new Instead { of = onIce }), Floe(0, -70, 1500).Comes(.1f), Bear(0, Pose.Cheer, 1, -50), Pic("igloo", 480, 130, 360).Comes(.4f)]),
            ("We go to school by", "bus", ".", "\"We go to school by …\" It's long and has lots of seats.", "By bus! Ding, ding!", [("train", "That's fine, too. But ours stops at every corner!")],
                View(new(Place.Street, Mood.Evening), 1.35f, 0, 160, Friend("jun", -560, Pose.Think, 1.05f, -110), Pic("🚏", -220, 110, 430)),
                [Pic("🚌", 1200, 190, 640).Moves(360, 190, .1f, .9f)]),
            ("At night we turn off the", "light", ".", "\"At night we turn off the …\"", "The light! Good night, lamp.", [("lights", "Only one was on.")],
                View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 160, Friend("mouse", -380, Pose.SleepInBed, 1.2f, -60), Pic("lamp", 420, 140, 460)),
                [Box(0, 0, 2100, 1500, 0, "#10142EA0"), Pic("💤", -100, 360, 220).Comes(.2f)]),
            ("Come and visit us in", "winter", "!", "\"Come and visit us in …\" It's the coldest season.", "In winter! And bring your coat.", [],
                View(new(Place.SchoolYard, Mood.Snow), 1.35f, 0, 160, Friend("mei", -560, Pose.Beckon, 1.05f, -110)),
                [Pic("⛄", -60, 160, 460).Comes(.1f), Bear(440, Pose.Wave, .95f, -70).Comes(.3f)]),
        ];
        var part = new C11_L22_V6();
        part.Asks([.. letter.Select(l => new Typed(l.Line, l.Word, new Node("letter"), l.Reply, l.Wrong))]);
        part.inputpane = part.Pane();
        return On(Place.Classroom, Scene(part, new Node("letter") { With =
        {
            new Node("lines") { With = { new LineByLine(), letter.Select((line, i) => i == 0 ? Written(line.Seen, line.Then, i) : Later(Written(line.Seen, line.Then, i))) } }.Fill(),
            part.inputpane,
        } }.Fill()));

        // What the line tells, and the line itself.
        Node Written(Node seen, Node[] then, int i) => new Node("line") { With =
        {
            Named("seen", AsOne(seen, Later("then", AsOne(then).At(0, -20))).At(0, -130)),
            Named("paper", AsOne(
                Box(-80, -300, 1500, 108, 30, "#FFFDF2", "#FFF1CC").Edged(8, "#A9DDF3"),
                Sentence(i, Marked("____")),
                Later("whole", Sentence(i, letter[i].Word)))),
        } }.Fill();

        Node Sentence(int i, string word) =>
            Text($"{letter[i].Before} {word}{(char.IsLetter(letter[i].After[0]) ? " " : "")}{letter[i].After}", 66, -80, -300, 1440, weight: 700);
    }

    // He needs something on every page, and in the end he comes to school.
    public Node V7()
    {
        return AskOnPages(Place.Hills, "grandpa",
            Lacks("polar bear", "windmill, waste", "Whose house has got so small that only his head fits in?", "A polar bear wears his coat all year.",
                Arctic(1.3f, Mood.Day), AsOne(Floe(-160, -340, 620), Bear(-160, Pose.Shrug, 1.35f, -330).InAHole(60), Pic("igloo", -160, -180, 480)),
                Floe(-160, -340, 1150), Bear(-420, Pose.Wave, 1.5f, -340), Pic("igloo", 130, -130, 520)),
            Lacks("climate", "temperature, solar panel", "Snow in January, snow in July, snow every year: what's that?", "Polar bears and seals like a cold climate.",
                OnTheIce(1.5f, Mood.Day), AsOne(Bear(-180, Pose.Hold, 1.6f, -390, "📅"), Pic("❄️", -620, 160, 230).Floating(), Pic("❄️", 260, 260, 170).Floating()),
                Bear(-480, Pose.Dance, 1.4f, -400), Friend("🦭", -40, Pose.Cheer, 1.3f, -400), Friend("🦭", 340, Pose.Cheer, 1, -400).Comes(.2f)),
            Lacks("windmill", "waste, public transport", "It's dark in his house, and the wind is blowing. What does he need?", "The windmill makes light out of wind!",
                OnTheIce(1.2f, Mood.Night), AsOne(Bear(-560, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Scared), Pic("igloo", 60, -130, 620).Lit("#7A86B8"), Pic("💨", 60, 330, 260).Floating()),
                Pic(SnowMill, 320, 90, 860), Pic(Lamplight, -60, -100, 1200).Floating(), Pic("igloo", -60, -150, 560).Lit("#FFE27A"), Bear(-580, Pose.Read, 1.3f, -400)),
            Lacks("solar panel", "polar bear, climate", "His bath is full of ice. What makes it warm when the sun shines?", "The solar panel drinks sunshine. Ahh!",
                OnTheIce(1.4f, Mood.Evening, Pic("☀️", 200, 360, 260)), AsOne(Bath(-330, -200, 930, Bear(-330, Pose.Shoulders, 1.35f, -290).InAHole()), Pic("🧊", -620, -20, 200).Floating(), Pic("🧊", -40, -10, 190).Floating()),
                Pic(SolarPanel, 330, -130, 460), Bath(-330, -200, 930, Bear(-330, Pose.Cheer, 1.35f, -290).InAHole()), Pic("🫧", -620, 200, 230).Floating().Comes(.2f), Pic("rubber-duck", 0, -50, 180).Floating()),
            Lacks("temperature", "windmill, waste", "His ice is melting! What must go down?", "The temperature is under ten degrees again.",
                Arctic(1.2f, Mood.Day), AsOne(Floe(-420, -340, 330), Bear(-420, Pose.Toes, 1.3f, -330).Feels(Feeling.Scared), Thermometer(26, 180, 40, 760)),
                Floe(-360, -340, 1050), Bear(-420, Pose.Cheer, 1.3f, -330), Thermometer(8, 180, 40, 760)),
            Lacks("waste", "public transport, solar panel", "Half a sandwich in the bin! What does he call that?", "What a waste! It's delicious.",
                View(new(Place.Kitchen), 1.4f, 0, 40), AsOne(Bear(-500, Pose.Point, 1.4f, -420).FacingRight(), Pic(Waste, 130, -60, 680)),
                Bear(-400, Pose.Eat, 1.5f, -440, HalfSandwich), Pic("recycling-bin", 180, -160, 480)),
            Lacks("public transport", "climate, polar bear", "One ride for forty people and a bear! What takes him to school?", "Public transport stops for everybody.",
                Street(1.3f, Mood.Snow), AsOne(Bear(-440, Pose.Hold, 1.4f, -400, "🧳"), Pic("🚏", 80, -60, 620)),
                FullBus(-160, -130, 800), Bear(-160, Pose.Wave, .75f, 74).Meant()));
    }

    public Node V8()
    {
        // Each line asks for the next word.
        (string Gaps, string Word, Sprite Picture, string Line)[] words =
        [
            ("____h", "earth", "🌍", "There's only one Earth, and it's our ship. What gives us shade?"),
            ("t____", "trees", "🌳", "Trees! Now it's cool on board. What don't we want here?"),
            ("____e", "waste", Waste, "No waste on this ship! What kind of light makes it sail?"),
            ("____r", "solar", SolarPanel, "A solar ship! It sails on sunshine, and here's your letter."),
        ];
        var part = new C11_L22_V8
        {
            RightText = "Good!",
            rightAudio = Spoken("Good!", "pip"),
            WroingText = "Try another one!",
            wrongAudio = Spoken("Try another one!", "pip"),
        };
        var scene = part.Sails("✉️", (PolarBear, "A ship brings our letter. But the words are broken!"), words).Speaks(PolarBear, with: "bear");
        foreach (var next in scene.AllBelow<NextGap>().ToArray()) next.Node.Destroy();
        const float x = -90, y = 200, size = 900;
        foreach (var word in words)
        {
            // Two letters that look alike are alike.
            Item.ItemType TypeOf(char letter) => (Item.ItemType)(1 + word.Word.IndexOf(letter, StringComparison.Ordinal));
            var letters = word.Gaps.Zip(word.Word).Where(c => c.First == '_').Select(c => c.Second).ToArray();
            var board = scene.AllBelow<Slot>().First(s => s.Node.Parent!.Name == word.Word).Node.Parent!;
            board["picture"].Destroy();
            // The ship pulls its words through the water, and their letters swim behind them.
            board.Position = default;
            foreach (var piece in board.Children) piece.Position = new(x - 20 + piece.Position.X * .95f, piece.Position.Y > 0 ? -95 : -268);
            board.Add(AsOne(Floe(730, -130, 420), Pic(word.Picture, 730, 70, 400).Floating()));
            board.Add(AsOne(Floe(-770, -345, 330), Bear(-770, Pose.Wave, .95f, -340)), 0);
            foreach (var (slot, letter) in board.AllBelow<Slot>().ToArray().Zip(letters))
            {
                slot.acceptedItemType = TypeOf(letter);
                slot.Node.Add(Later("letter", Text($"{letter}", 100, 0, 0, 160, 160, weight: 800)));
            }
            foreach (var item in board.AllBelow<Item>().ToArray())
            {
                var card = item.Node;
                card.Remove(item);
                card.Add(new C11_L22_V8_Item { itemType = TypeOf(card.Name[0]) });
            }
        }
        foreach (var (hits, ship) in part.StatePane.Index())
        {
            (ship.Position, ship.Size) = (new(hits == 0 ? x - 1700 : x, y), new(size, size));
            scene.Add(ship, hits);
        }
        foreach (var sky in scene.AllBelow<Backdrop>()) (sky.Place, sky.Mood) = (Place.Snow, Mood.Night | Mood.Snow);
        scene.Add(AsOne(Stretched(NorthernLights, 0, 240, 1960, 760), AsOne(Sea())), 0);
        // What is spelled comes on board.
        scene.Add(Group("cargo", x, y, 0, 0, new ComesAboard(),
            Later(Pic("🌍", -92, 165, 200).Floating()),
            Later(Pic("🌳", 290, 130, 270).Floating()),
            Later(Pic("♻️", 92, 160, 130).Floating()),
            Later(Pic(SolarPanel, -190, 10, 190).Floating())), part.StatePane.Length + 1);
        scene["hello"].Children[0].Destroy();
        scene["hello"].Add(AsOne(Floe(600, -350, 560), Bear(600, Pose.Shout, 1.4f, -340)));
        return scene.OnceWhole(
            // The Earth has a mast and a captain.
            View(new(Place.Night, Mood.Night), 1.3f, 0, 0, Pic("🌍", 0, -440, 1100).Floating().Bobs(0, 30, .2f, .9f), Pic("⛵", -230, 190, 430).Floating().Bobs(0, 30, .2f, .9f), Bear(170, Pose.PointUp, .8f, 20).Meant().Bobs(0, 30, .2f, .9f)),
            Deck(Mood.Day, Pic("🌳", -560, 70, 800), Pic("🌳", 520, 90, 860), Pic("🌳", 60, 60, 700), Bear(-60, Pose.SitOnTheGround, 1.5f, -380, "🥤").Feels(Feeling.Content)),
            Deck(Mood.Evening, Pic("recycling-bin", 420, -100, 620), Bear(-240, Pose.Eat, 1.6f, -400, HalfSandwich), Friend("🦭", 780, Pose.Cheer, .9f, -380)),
            Deck(Mood.Day, Pic("☀️", 560, 340, 340), Pic(SolarPanel, -520, 70, 640), Pic(SolarPanel, 520, -60, 480), Bear(0, Pose.Hold, 1.6f, -400, "✉️").Feels(Feeling.Happy), Pic("❤️", 250, 330, 170).Floating().Comes(.5f)));

        // On board, with the sea behind the rail.
        static Node Deck(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Sea, hour), 1.4f, 0, 60,
            [Plank(0, -170, 1960, 40), .. SideBySide(9, 240).Select(x => Plank(x, -270, 30, 200)), .. Enumerable.Range(0, 4).Select(i => Plank(0, -365 - i * 62, 1960, 60)), .. with]);
    }

    public Node V9()
    {
        const string visits = "bear";
        Node School(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.SchoolYard, Mood.Snow), zoom, 0, 60 * zoom - 60, with);
        var quiz = AskOnPages(Place.Snow, visits,
            new("He sent us a letter with frost on it.", "polar bear",
                School(1.2f,
                    Other("snowman", "⛄", -620, -80, 560),
                    Spot("polar bear", 20, 0, 520, 760, Bear(20, Pose.Wave, 1.45f, -400), BearHugs("jun", 20, 1.35f, -400)),
                    Other("seal", "🦭", 620, -120, 460))),
            new("I can sit next to forty people, and they all get to school.", "public transport",
                Street(1.4f, Mood.Snow | Mood.Evening,
                    Other("sledge", "🛷", -720, -270, 400),
                    Spot("public transport", 40, -120, 760, 560, Pic("🚌", 40, -120, 800), Bear(60, Pose.Cheer, .95f, -110).Meant(), FullBus(40, -120, 800)),
                    Other("bicycle", "🚲", 760, -260, 360))),
            new("It makes light out of wind.", "windmill",
                Reading(
                    Spot("windmill", 400, 110, 560, 860,
                        AsOne(Pic("windmill", 400, 100, 900), Bear(-520, Pose.Shoulders, 1.6f, -440).Feels(Feeling.Scared)),
                        Pic("windmill", 400, 100, 900).Wobbles(3, .1f, .4f), Light().Comes(.1f), Bear(-520, Pose.Read, 1.6f, -440)),
                    Other("hedgehog", "🦔", 790, -330, 220))),
            new("We should plant more of them. Birds think so, too.", "tree",
                View(new(Place.Park, Mood.Evening), 1.5f, 0, 20,
                    Spot("tree", -260, 70, 700, 800, Pic("🌳", -260, 70, 880), Pic("🌳", -260, 70, 880).Wobbles(3, .1f), Pic("🐦", -420, 330, 190).Comes(.2f), Pic("🐦", -120, 340, 190).Comes(.4f), Bear(330, Pose.Plant, 1.4f, -400).Comes(.2f)),
                    Other("umbrella", "☂️", 760, -210, 420))),
            new("Grandpa's bath is hot, and the sun paid for it.", "solar panel",
                OnTheRoof(
                    Spot("solar panel", 430, -60, 560, 500,
                        AsOne(Pic(SolarPanel, 430, -90, 580), Grandpa(-330, Pose.Wave)),
                        Pic(SolarPanel, 430, -90, 580), Bath(-330, -190, 1080, Bear(-520, Pose.Cheer, 1.2f, -340).InAHole(), Friend("grandpa", -130, Pose.Laugh, 1.2f, -340).InAHole())),
                    Other("cat", "cat sleeps", 810, -220, 280))),
            new("Bread that nobody eats: what's that?", "waste",
                View(new(Place.Kitchen), 1.4f, 0, 20,
                    Other("apple", "🍎", 640, -190, 360),
                    Spot("waste", -330, -20, 520, 700, AsOne(Pic("🍞", -330, 210, 330).Floating(), Pic("recycling-bin", -330, -110, 560)), Pic("recycling-bin", -330, -110, 560), Bear(190, Pose.Eat, 1.4f, -460, "🍞").Comes(.1f)))),
            new("The red line goes up, and the Earth feels hot.", "temperature",
                InBed(AsOne(),
                    Spot("temperature", 680, 0, 300, 680, AsOne(Thermometer(16, 680, 0, 660), Bear(-720, Pose.Hold, 1.4f, -480, "🧊")), Thermometer(15, 680, 0, 660), Bear(-720, Pose.Cheer, 1.4f, -480), Pic("🧊", -150, 400, 240).Floating().Comes(.1f)),
                    Other("teddy", "🧸", 280, 10, 230))),
            new("It lies in the sun all day, but it isn't lazy.", "solar panel",
                View(new(Place.Beach), 1.3f, 0, 40,
                    Spot("solar panel", -480, -100, 560, 520,
                        AsOne(Pic(SolarPanel, -480, -110, 560), Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Shoulders, 1.15f, -350).Feels(Feeling.Tired)),
                        Pic(SolarPanel, -480, -110, 560).Wobbles(4, .1f), Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Cheer, 1.15f, -350), Pic("❄️", -60, 300, 190).Floating().Comes(.2f), Pic("❄️", 400, 240, 160).Floating().Comes(.4f)),
                    Other("cat", "cat sleeps", 660, -250, 440))),
            new("Thirty winters, and less and less snow! What has changed?", "climate",
                Class(1.5f,
                    Other("calendar", "📅", -430, -30, 420),
                    Spot("climate", 330, 50, 700, 700, Pic(Climate, 330, 50, 740), Pic(Climate, 330, 50, 740).Wobbles(5, .1f), Bear(-420, Pose.PointUp, 1.2f, -430).Comes(.2f)))),
            new("If the ice melts, who will lose his home?", "polar bear",
                Arctic(1.2f, Mood.Day,
                    Floe(-60, -330, 460),
                    Spot("polar bear", -60, 0, 500, 700, Bear(-60, Pose.Shoulders, 1.4f, -320).Feels(Feeling.Worried), Floe(-200, -340, 1250).Comes(.1f), Bear(-60, Pose.Cheer, 1.3f, -320), Pic("igloo", -540, -130, 460).Comes(.4f)),
                    Other("whale", "🐳", 620, -230, 480))));
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Arctic(1.2f, Mood.Night,
            Floe(0, -370, 1960),
            Pic(CoolEarth, 220, -70, 580).Wobbles(6, .3f).Wobbles(6, 1.5f),
            Friend("jun", -680, Pose.Wave, 1.15f, -390),
            Friend("fox", 800, Pose.Eat, 1.25f, -390, holds: HalfSandwich),
            Bear(-260, Pose.Cheer, 1.5f, -400))).Ends(PolarBear, "Now the Earth is really cool!").Speaks(PolarBear, with: "bear");
    }
}
