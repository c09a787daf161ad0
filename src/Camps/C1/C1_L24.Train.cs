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
        // They wait behind the rails of their stop, and not in their order.
        int[] order = [1, 3, 0, 2];
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (start, end) = LettersOf(StopOf(i));
            var places = order.Where(place => place < end - start).ToArray();
            var x = first + step * (start + end - 1) / 2 - 60 + (places[i - start] - (end - start - 1) / 2f) * (end - start > 3 ? 175 : 205);
            var home = Home(card, x, 485);
            home.Get<Shape>()!.Color = Color.Clear;
            home.Remove(home.Get<Surface>()!);
            var thing = Later(Pic(alphabet[i].Picture, x, 470, 185));
            return AsOne(new WaitsAtItsStop { letter = i, waits = home, leaves = thing }, thing, home);
        });
        // Somebody says hello at every stop.
        var guests = new[] { ("fox", Pose.Wave), ("bear", Pose.Eat), ("panda", Pose.Ski), ("owl", Pose.Read), ("🐷", Pose.Dance), ("mouse", Pose.Wave), ("rabbit", Pose.Juggle), ("pip", Pose.Cheer) }.Select((guest, stop) =>
        {
            var (start, end) = LettersOf(stop);
            var waits = Friend(guest.Item1, first + step * (start + end - 1) / 2 + 440, guest.Item2, .36f, 384);
            return AsOne(new WaitsAtItsStop { letter = start, waits = waits }, waits);
        });
        part.headTrans = Engine(first - 150, 215, 230);
        part.train = Group("train", 0, 0, 0, 0, [.. homes, .. guests, part.headTrans, .. wagons]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        return Scene(part,
        [
            new Node("stretches") { With =
            {
                new Stretches(),
                new Backdrop[]
                {
                    new(Place.Hills), new(Place.Street, Mood.Evening), new(Place.Mountains, Mood.Snow), new(Place.Forest, Mood.Night),
                    new(Place.Farm), new(Place.Castle), new(Place.Jungle, Mood.Evening), new(Place.Beach),
                }.Select((place, i) => i == 0 ? Landscape(place, 1.5f, 0, 250) : Later(Landscape(place, 1.5f, 0, 250))),
            } }.Fill(),
            Group("near", 0, 0, 0, 0,
                new AlongTheTrain(),
                // The platform, behind the train.
                AsOne(SideBySide(24, 300).Select(x => Box(x + 1100, 250, 24, 200, 6, "#C9A985", "#A98F6C"))),
                Box(0, 358, 14000, 50, 8, "#F0DCC0", "#D0B48E"),
                Box(0, 376, 14000, 12, 4, "#FFD56A"),
                Box(0, 82, 14000, 54, 10, "#D8C3A0", "#A98F6C"),
                Box(0, 98, 14000, 16, 4, "#8A6A52"),
                part.train.Meant()),
            part.cursorObj,
        ]);
    }

    // Those after M come to the platform when M has got in.
    static readonly int[] stops = [0, 3, 6, 10, 13, 16, 19, 22, 26];

    /// <summary>Three or four letters get in at each stop.</summary>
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
            Oval(290, -95, 1120, 330, "#F5CF96", "#D9A468"),
            Near("palm", 700, 190, 520),
            Near("swell", 760, -300, 420)));
        foreach (var piece in new[] { scene["Main"], scene["Ship"] }) (piece.Scale, piece.Position) = (new(1.4f), piece.Position - new Vector2(0, 60));
        (scene["AnsButtons"].Position, scene["ProButtons"].Position) = (new(270, -115), new(270, -305));
        // Who is spelled sails with the mouse.
        foreach (var (picture, at) in scene["Main"].Children.Zip([new Vector2(50, -48), new(135, -62), new(-10, 190)]))
        {
            var sails = scene["Ship"].Add(Later(Pic(picture.Get<Picture>()!.Sprite!, at.X, at.Y, 130).Floating()));
            picture.Add(new Instead { of = sails });
        }
        return scene;
    }
}

/// <summary>The ABC train stops eight times on its way to the sea.</summary>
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
