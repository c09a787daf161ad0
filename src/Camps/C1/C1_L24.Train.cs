using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The train on its way: its freight gets names, its letters their seats, and in the end it takes everything home.
public sealed partial class C1_L24
{
    public Node V2()
    {
        var scene = TapAndSee([.. Words.Select(w => w with { Question = $"{FindTheWord(w.Text)}." })], Then.FliesHome).In(Mood.Evening);
        scene["mei"].Destroy();
        var freight = scene.Children.Where(c => c.Name.StartsWith("picture of", StringComparison.Ordinal)).ToArray();
        foreach (var thing in freight)
        {
            (thing.Get<Shape>()!.Color, thing.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            thing.Children[0].Scale = new(1.25f);
        }
        foreach (var house in scene.Children.Where(c => c.Name == "house").ToArray()) house.Destroy();
        return scene.Lying(AsOne(
        [
            Box(0, -78, 2000, 16, 4, "#8A6A52"),
            Engine(-660, 125, 480),
            .. freight.Select((thing, i) => Group("wagon", thing.Position.X, 112, 0, 0, Wagon(Paint(i), 262, 170))),
        ]));
    }

    public Node V4()
    {
        const float step = 127, first = -700;
        var part = new CardDragTrainPart
        {
            dragMode = ITemDragDropMode.Disable,
            isTutorial = true,
            voice = "fox",
            trainSound = "tune@marimba:C4+G4:0.25 C5:0.25 C4+G4:0.25 C5:0.25 D4+A4:0.25 D5:0.25 D4+A4:0.25 D5:0.25 E4+B4:0.25 E5:0.25 E4+B4:0.25 E5:0.25 F4+C5:0.25 F5:0.25 F4+C5:0.25 F5:0.25 G4+D5:0.25 G5:0.25 G4+D5:0.25 G5:0.25",
        };
        part.dragItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.slotItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.dragItemList = [.. part.m_answerList.Select((letter, i) => WithEyes(DragCard(letter, 150, 150), Paint(i)))];
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 112, 112, y: 62))];
        Node[] wagons = [.. part.slotItemList.Select((gap, i) => Group($"wagon {part.m_answerList[i]}",
            first + i * step, 190, step, 240,
            Wagon(Paint(i), step - 10, 76),
            gap))];
        // The letters of the second half come along with their wagons.
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (half, place) = Math.DivRem(i, 13);
            place = place * 5 % 13;
            return Home(card, half * (13 * step + 23) + (place < 7 ? -750 + place * 250 : -625 + (place - 7) * 250), place < 7 ? -95 : -270);
        });
        part.headTrans = Engine(first - 150, 215, 230);
        part.train = Group("train", 0, 0, 0, 0, [part.headTrans, .. wagons, .. homes]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        return Scene(part,
        [
            Landscape(new(Place.River), 1.2f, 0, -60),
            .. Viaduct(86),
            part.train, part.cursorObj,
        ]);
    }

    // It looks at us, and has a foot on each side.
    static Node WithEyes(Node card, Color colour)
    {
        (card["back"].Get<Shape>()!.Color, card["back"].Get<Shape>()!.Bottom) = (colour.Lighter(.2f), colour);
        var letter = card["face"]["text"].Get<Label>()!;
        (letter.FontSize, letter.Color) = (112, Color.White);
        foreach (var side in new[] { -1, 1 })
        {
            card.Add(Pill("eye", side * 26, 78, 42, 42, Color.White, Pill("pupil", 0, -3, 20, 20, Color.Ink)));
            card.Add(Pill("shoe", side * 34, -80, 50, 24, colour.Darker(.4f)), 0);
        }
        return card;
    }

    // Whoever is spelled stands on the island.
    public Node V5() => SaveTheShip([
        new("cat", "cat sits", "", "Spell the word cat."),
        new("dog", "dog sits", "", "Spell the word dog."),
        new("pig", "pig sits", "", "Spell the word pig."),
        new("egg", "🥚", "", "Spell the word egg."),
    ]).In(Mood.Evening).Lying(AsOne(
        Stretched("scenery/sea", 0, -160, 2000, 760),
        Oval(270, 115, 700, 120, "#F5CF96", "#D9A468")));

    // The whole alphabet lives along the railway.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Hills,
        [
            Oval(560, -260, 1900, 720, "#A9D86A", "#7FBF4C"),
            Oval(-620, -300, 1500, 700, "#8FCF5A", "#6CB043"),
            Oval(-90, -120, 400, 110, "#8FD8FF", "#4FA9EC"),
            Pic("🌳", -730, 170, 640),
            Pic("🏰", 190, 220, 520),
        ],
        [
            Spot("apple", "🍎", -640, 210, 160, apple => apple.Moves(-640, -100, .1f, .5f).Sounds("fx:bounce", .6f)),
            Spot("station", PictureOf("station"), 720, 200, 360, station => station.Bobs(0, 30, .1f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Spot("zebra", "🦓", 510, 90, 270, zebra => zebra.Bobs(0, 90, .1f).Bobs(0, 90, .8f)),
            Spot("queen", Doing("👸🏻", Pose.Wave), 190, 115, 260, queen => queen.Bobs(0, 60, .1f).Wobbles(8, .1f).Wobbles(8, .8f)),
            Spot("fish", "🐟", -90, -80, 180,
                fish => AsOne(fish.Bobs(0, 230, .1f, .35f).Sounds("fx:splash", .8f), Pic("💦", -90, -50, 150).Comes(.1f).Leaves(.9f))),
            Spot("song", -390, 0, 220, 300, Friend("mei", -390, Pose.Stand, .66f, -150),
                Friend("mei", -390, Pose.Sing, .66f, -150),
                Pic("🎵", -500, 230, 110).Comes(.1f).Moves(-530, 330, .1f, 1.2f),
                Pic("🎶", -270, 230, 110).Comes(.4f).Moves(-240, 330, .4f, 1.2f)),
            Playing("wagon", PictureOf("wagon"), 290, -135, 220,
                wagon => AsOne(wagon, Pic("🚂", 255, -105, 220).Comes(.1f)).Moves(-1400, 0, .6f, 1.8f).Sounds("fx:whoosh", .6f)),
            Spot("van", "🚐", 590, -110, 260, van => van.Bobs(-180, 0, .1f, .6f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Spot("letter", PictureOf("letter"), 840, -60, 250, letter => letter.Bobs(0, 80, .1f).Wobbles(12, .1f).Wobbles(12, .8f)),
            Spot("kite", "🪁", -90, 290, 230, kite => kite.Moves(60, 390, .1f, .6f).Moves(-260, 400, .7f, .7f).Moves(-90, 320, 1.4f, .5f)),
        ],
        ("It has two legs. It's an A!", "letter"),
        ("The train pulls it.", "wagon"),
        ("Look at the clock! Where are we?", "station"),
        ("La, la, la! Sing with me!", "song"),
        ("A! It's red, and I eat it.", "apple"),
        ("F! It swims in the sea.", "fish"),
        ("K! It flies over the beach.", "kite"),
        ("Q! She says: Good morning!", "queen"),
        ("V! It has wheels. Beep, beep!", "van"),
        ("Z! She's black and white.", "zebra")), Grows.Train);
}
