using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The train on its way: its freight gets names, its letters their seats, and in the end it takes everything home.
public sealed partial class C1_L24
{
    // Each word is read, and Z sleeps through all of it.
    public Node V2() => MissingWords.Tap(Place.Station, "fox",
        new("Two eyes, two feet! What is A?", "letter", "wagon, song", "A letter! Good morning, A! Good morning, N?", new(Place.Station), found =>
        [
            found ? AsOne(Walker('A', -420, 520, -170).Bobs(0, 70, .1f).Bobs(0, 70, .8f), Asleep(170, -190, 380)) : AsOne(Walker('A', -130, 620, -130)),
        ]),
        new("A, B and C want to get in. Where?", "wagon", "letter, station", "All in the wagon! Oh, it's full of Z.", new(Place.Hills), found =>
        [
            Near("tracks", 0, -300, 2000),
            found ? AsOne(Pic("wagon", -130, -130, 600), Asleep(-130, 185, 310), Walker('A', -640, 280), Walker('B', 400, 280)).Wobbles(2, .2f).Wobbles(2, .9f)
                : AsOne(Pic("wagon", 120, -110, 680), Walker('A', -790, 250), Walker('B', -540, 250), Walker('C', -290, 250)),
        ]),
        new("Here the train stops. What is it?", "station", "train, song", "The station! Get up, Z!", new(Place.Hills, Mood.Evening), found =>
        [
            Near("tracks", 0, -330, 2000),
            Pic("station", -60, -20, 800),
            found ? AsOne(Pic("🚂", -560, -170, 420).Moves(-480, -170, 0, .6f), Asleep(380, -230, 270), Friend("fox", -20, Pose.Shout, .8f).FacingRight()) : Friend("fox", -640, Pose.Think, 1),
        ]),
        new("La, la, la! What is Pip singing?", "song", "letter, wagon", "The ABC song! A, B, C … and Z!", new(Place.Theatre), found =>
        [
            Friend("pip", found ? -560 : -130, Pose.Sing, 1.25f),
            Pic("🎵", found ? -330 : 160, 260, 190).Floating().Wobbles(12, .2f), Pic("🎶", found ? -760 : -430, 250, 190).Floating().Wobbles(12, .6f),
            found ? AsOne(Walker('A', -200, 300).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Walker('B', 50, 300).Bobs(0, 60, .3f).Bobs(0, 60, 1), Asleep(350, -220, 280)) : null,
        ]),
        new("Choo, choo! It pulls all the wagons.", "train", "station, letter", "The train! And who pulls Z?", new(Place.Mountains), found =>
        [
            Near("tracks", 0, -330, 2000),
            found ? AsOne(Pic("🚂", -420, -80, 620), Pic("wagon", 200, -130, 480), Asleep(200, 130, 290)).Moves(-60, 0, .1f, 1.2f) : AsOne(Pic("💨", -560, 200, 330).Floating(), Pic("🚂", -60, -40, 700)),
        ]));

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
        part.dragItemList = [.. part.m_answerList.Select((letter, i) => AsAFriend(DragCard(letter, 150, 150), Paint(i)))];
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 112, 112, y: 62))];
        Node[] wagons = [.. part.slotItemList.Select((gap, i) => Group($"wagon {part.m_answerList[i]}",
            first + i * step, 190, step, 240,
            Wagon(Paint(i), step - 10, 76),
            gap))];
        // They wait on the platform of their stop, and not in their order.
        int[] order = [1, 3, 0, 4, 2];
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (start, end) = LettersOf(StopOf(i));
            var places = order.Where(place => place < end - start).ToArray();
            var x = first + step * (start + end - 1) / 2 + (places[i - start] - (end - start - 1) / 2f) * 158;
            var home = Home(card, x, -62);
            home.Get<Shape>()!.Color = Color.Clear;
            home.Remove(home.Get<Surface>()!);
            var thing = Later(Pic(alphabet[i].Picture, x, -58, 155));
            return AsOne(new WaitsAtItsStop { letter = i, waits = home, leaves = thing }, thing, home);
        });
        part.headTrans = Engine(first - 150, 215, 230);
        part.train = Group("train", 0, 0, 0, 0, [part.headTrans, .. wagons, .. homes]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        return Scene(part,
        [
            new Node("stretches") { With =
            {
                new Stretches(),
                Landscape(new(Place.Hills), 1.2f, 0, 40),
                Later(Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 40)),
                Later(Landscape(new(Place.Mountains, Mood.Snow), 1.2f, 0, 40)),
                Later(Landscape(new(Place.Forest, Mood.Night), 1.2f, 0, 40)),
                Later(Landscape(new(Place.Farm), 1.2f, 0, 40)),
                Later(Landscape(new(Place.Beach), 1.2f, 0, 60)),
            } }.Fill(),
            Group("near", 0, 0, 0, 0,
                new AlongTheTrain(),
                Box(0, 66, 14000, 18, 4, "#8A6A52"),
                Box(0, -240, 14000, 240, 10, "#F0DCC0", "#C9A985"),
                Box(0, -124, 14000, 16, 4, "#FFD56A"),
                part.train.Meant()),
            part.cursorObj,
        ]);
    }

    // Those after M come to the platform when M has got in.
    static readonly int[] stops = [0, 5, 9, 13, 17, 21, 26];

    /// <summary>Four or five letters get in at each stop.</summary>
    public static int StopOf(int letter) => Array.FindLastIndex(stops[..^1], first => first <= letter);

    public static (int First, int End) LettersOf(int stop) => (stops[stop], stops[stop + 1]);

    static Node AsAFriend(Node card, Color colour)
    {
        (card["back"].Get<Shape>()!.Color, card["back"].Get<Shape>()!.Bottom) = (Color.Clear, Color.Clear);
        var letter = card["face"]["text"].Get<Label>()!;
        (letter.FontSize, letter.Color) = (112, Color.White);
        card.Add(LetterFriends.Cushion(colour, 215), 0);
        return card;
    }

    // Whoever is spelled stands on the island.
    public Node V5()
    {
        var scene = SaveTheShip([
            new("cat", "cat sits", "", "Spell the word cat."),
            new("dog", "dog sits", "", "Spell the word dog."),
            new("pig", "pig sits", "", "Spell the word pig."),
            new("egg", "🥚", "", "Spell the word egg."),
        ]).In(Mood.Evening).Lying(AsOne(
            Stretched("scenery/sea", 0, -270, 2000, 760),
            Oval(270, 5, 860, 140, "#F5CF96", "#D9A468"),
            Near("palm", 590, 180, 430),
            Near("swell", 760, -300, 420)));
        foreach (var piece in new[] { scene["Main"], scene["Ship"] }) (piece.Scale, piece.Position) = (new(1.4f), piece.Position - new Vector2(0, 110));
        return scene;
    }
}

/// <summary>The ABC train stops six times on its way to the sea.</summary>
public sealed class Stretches : Component
{
    int shown;

    protected override void OnFrame()
    {
        var stretch = C1_L24.StopOf(Node.Above<CardDragTrainPart>()!.countNum + 1);
        if (stretch == shown) return;
        Node.Children.ShowOnly(stretch);
        shown = stretch;
    }
}
