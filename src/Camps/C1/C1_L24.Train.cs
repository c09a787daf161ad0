/*
 * Builds the tap-a-word quiz, the game of letters dragged into wagons, and the spelling game at
 * the boat. V4 gives one CardDragTrainPart its lists of cards, gaps and wagons, and hangs engines,
 * guests and waiting letters into the train that the part moves. The table stops cuts the alphabet
 * into eight groups, and the places, engines and landscapes follow from it. The components at the
 * end read their progress from the part above them in OnFrame, and move or show nodes to match.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The train on its way: its freight gets names, its letters their seats, and in the end it takes everything home.
public sealed partial class C1_L24
{
    // Each word is read, and wakes Z.
    public Node V2() => MissingWords.Tap(Place.Station, "fox",
        new("Two eyes, two feet! What is A?", "letter", "wagon, song", "A letter! And Z is a letter, too.", new(Place.Station), found =>
        [
            found ? AsOne(Walker('A', -420, 520, -170).Bobs(0, 70, .1f).Bobs(0, 70, .8f), WakesUp(170, -370, 440)) : AsOne(Walker('A', -130, 620, -130)),
        ]),
        new("A, B and C want to get in. Where?", "wagon", "letter, station", "All in the wagon! Oh, it's full of Z.", new(Place.Hills), found =>
        [
            Near("tracks", 0, -300, 2000),
            found ? AsOne(Pic("wagon", -130, -130, 600), WakesUp(-130, 40, 250), Walker('A', -640, 280), Walker('B', 400, 280)).Wobbles(2, .2f).Wobbles(2, .9f)
                : AsOne(Pic("wagon", 120, -110, 680), Walker('A', -790, 250), Walker('B', -540, 250), Walker('C', -290, 250)),
        ]),
        new("Here the train stops. What is it?", "station", "train, song", "The station! Get up, Z!", new(Place.Hills, Mood.Evening), found =>
        [
            Near("tracks", 0, -330, 2000),
            Pic("station", -60, -20, 800),
            found ? AsOne(Pic("🚂", -560, -170, 420).Moves(-480, -170, 0, .6f), WakesUp(400, -390, 360), Friend("fox", -20, Pose.Shout, .8f).FacingRight()) : Friend("fox", -640, Pose.Think, 1),
        ]),
        new("La, la, la! What is Pip singing?", "song", "letter, wagon", "The ABC song! A, B, C … and Z!", new(Place.Theatre), found =>
        [
            Friend("pip", found ? -560 : -130, Pose.Sing, 1.25f),
            Pic("🎵", found ? -330 : 160, 260, 190).Floating().Wobbles(12, .2f), Pic("🎶", found ? -760 : -430, 250, 190).Floating().Wobbles(12, .6f),
            found ? AsOne(Walker('A', -200, 300).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Walker('B', 50, 300).Bobs(0, 60, .3f).Bobs(0, 60, 1), WakesUp(330, -350, 320)) : null,
        ]),
        new("Choo, choo! It pulls all the wagons.", "train", "station, letter", "The train! It pulls Z, too.", new(Place.Mountains), found =>
        [
            Near("tracks", 0, -330, 2000),
            found ? AsOne(Pic("🚂", -420, -80, 620), Pic("wagon", 200, -130, 480), WakesUp(200, 0, 240)).Moves(-60, 0, .1f, 1.2f) : AsOne(Pic("💨", -560, 200, 330).Floating(), Pic("🚂", -60, -40, 700)),
        ]));

    /// <summary>
    /// Index i means the same letter in cards, gaps, wagons and places, so a change to one order
    /// has to be made in all. Gaps go into the wagons and wagons into the train, which fixes the
    /// order of these steps.
    /// </summary>
    public Node V4()
    {
        // Wagon i has its middle at first + i * step: A at -700, M at 980, Z at 2800. Front is the
        // height at which the letters wait.
        const float step = 140, first = -700, Front = -12;
        // The next stop's first letter isn't part of this one, hence the - 1: stop 2 has wagons 6
        // to 9, (6 + 10 - 1) / 2 is 7.5, and the middle lies at -700 + 140 * 7.5 = 350, before
        // Aside is taken off.
        static float Middle(int stop) => first + step * (stops[stop] + stops[stop + 1] - 1) / 2 - AlongTheTrain.Aside;
        // MoveTrain stops trainSound when the train stands. Its twenty notes of 0.25 add up to 5,
        // the number MoveTrain gives for the move, so the two should be changed together.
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
        // Call opens the gaps by index, up to countNum + 1, so this list has to keep the order of
        // m_answerList.
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 112, 112, y: 62))];
        Node[] wagons = [.. part.slotItemList.Select((gap, i) => Group($"wagon {part.m_answerList[i]}",
            first + i * step, 190, step, 240,
            gap,
            Wagon(Paint(i), step - 10, 76)))];
        // They wait before the rails of their stop, and not in their order.
        int[] order = [1, 3, 0, 2];
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (start, end) = LettersOf(StopOf(i));
            // Places that a short stop doesn't have drop out, and the rest keep their turn: three
            // letters get 1, 0, 2 and four get 1, 3, 0, 2.
            var places = order.Where(place => place < end - start).ToArray();
            // The places spread evenly about a point 60 left of the stop's middle. At the first
            // stop A is at 0 from there, B at -205 and C at 205. Four letters stand closer, 175
            // apart: G at -87.5, H at 262.5.
            var x = Middle(StopOf(i)) - 60 + (places[i - start] - (end - start - 1) / 2f) * (end - start > 3 ? 175 : 205);
            var home = Home(card, x, Front);
            home.Get<Shape>()!.Color = Color.Clear;
            home.Remove(home.Get<Surface>()!);
            var thing = Later(Thing(i, x, Front - 108, 190));
            return AsOne(new WaitsAtItsStop { letter = i, waits = home, leaves = thing }, thing, home);
        });
        // Somebody says hello at every stop.
        var guests = new[] { ("fox", Pose.Wave), ("bear", Pose.Eat), ("panda", Pose.Catch), ("owl", Pose.Read), ("🐷", Pose.Dance), ("mouse", Pose.Wave), ("rabbit", Pose.Juggle), ("pip", Pose.Cheer) }.Select((guest, stop) =>
        {
            // Guest n belongs to stop n. There can't be more than eight, since for a ninth Middle
            // would read past the end of stops.
            var waits = Friend(guest.Item1, Middle(stop) + 415, guest.Item2, .4f, Front - 105);
            return AsOne(new WaitsAtItsStop { letter = stops[stop], waits = waits }, waits);
        });
        // Each time they get into a short train with an engine of its own.
        Node[] engines = [.. stops[..^1].Select(start => Engine(first + start * step - 160, 215, 230))];
        // As laid out here this engine is at -860 and M's wagon at 980, so after M the train goes
        // to X = -1840, and after Z to -3660. Both marks hang in the train, so their distance
        // doesn't change when it moves.
        part.headTrans = engines[0];
        part.train = Group("train", 0, 0, 0, 0, [new ShortTrain { engines = engines, wagons = wagons }, .. engines, .. wagons, .. guests, .. homes]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        // The landscapes need the order of the stops, one for each, because Stretches shows the
        // child whose index is the stop.
        return Scene(part,
        [
            new Node("stretches") { With =
            {
                new Stretches(),
                new Backdrop[]
                {
                    new(Place.Hills), new(Place.Street, Mood.Evening), new(Place.Mountains, Mood.Snow), new(Place.Forest, Mood.Night),
                    new(Place.Farm), new(Place.Castle), new(Place.Jungle, Mood.Evening), new(Place.Beach),
                }.Select((place, i) => i == 0 ? Landscape(place, 1.8f, 0, 430) : Later(Landscape(place, 1.8f, 0, 430))),
            } }.Fill(),
            Group("near", 0, 0, 0, 0,
                new AlongTheTrain(),
                AsOne(SideBySide(9, 990).Select(x => Near("tracks", x, 104, 1000))),
                part.train.Meant()),
            new Node("rides") { With = { new OnTheWay(), Rides().Select(ride => Later(ride.With(Group("touch", 0, 0, World.Width, World.Height, new Shape { Color = Color.Clear }, new EndsTheRide())))) } }.Fill(),
            part.cursorObj,
        ]);
    }

    /// <summary>What a letter is for. Whoever has a body comes with all of it, and jumps.</summary>
    static Node Thing(int letter, float x, float foot, float size)
    {
        (string Who, Pose Does, float Size)? friend = alphabet[letter].Word switch
        {
            "Cat" => ("🐈", Pose.Cheer, .55f),
            "Dog" => ("🐕", Pose.Cheer, .55f),
            // Nobody has a longer one.
            "Nose" => ("🐘", Pose.Wave, .6f),
            "Pig" => ("🐷", Pose.Cheer, .4f),
            "Queen" => ("👸🏻", Pose.Wave, .31f),
            "Robot" => ("🤖", Pose.Dance, .42f),
            "Fox" => ("fox", Pose.Cheer, .37f),
            _ => null,
        };
        // The sizes in the table hold for a size of 190 and grow with it. A friend is placed by
        // its foot, but a picture by its middle, so it goes .475 of its size higher: 90.25 for
        // 190.
        return friend is { } f
            ? Friend(f.Who, x, f.Does, f.Size * size / 190, foot).Bobs(0, size * .3f, .1f).Bobs(0, size * .3f, .8f)
            : Pic(alphabet[letter].Picture, x, foot + size * .475f, size);
    }

    // Those after M come to the platform when M has got in.
    static readonly int[] stops = [0, 3, 6, 10, 13, 16, 19, 22, 26];

    /// <summary>Three or four letters get in at each stop.</summary>
    public static int StopOf(int letter) => Array.FindLastIndex(stops[..^1], first => first <= letter);

    /// <summary>
    /// End is the next stop's first letter and no longer belongs here: stop 2 gives (6, 10), which
    /// is G to J. stop may be 0 to 7, as the last entry only closes the list.
    /// </summary>
    public static (int First, int End) LettersOf(int stop) => (stops[stop], stops[stop + 1]);

    /// <summary>"B is for ball!" No word so far begins with X.</summary>
    public static string LineOf(int letter) => $"{(char)('A' + letter)} is {(letter == 'X' - 'A' ? "in" : "for")} {alphabet[letter].Word.ToLowerInvariant()}!";

    /// <summary>
    /// Changes the card itself and returns the same one. The card needs a back with a Shape and a
    /// face whose text has a Label; nothing here checks for a missing one.
    /// </summary>
    static Node AsAFriend(Node card, Color colour)
    {
        var back = card["back"].Get<Shape>()!;
        (back.Color, back.Bottom, back.Shadow) = (Color.Clear, Color.Clear, 0);
        var letter = card["face"]["text"].Get<Label>()!;
        (letter.FontSize, letter.Color) = (112, Color.White);
        card.Add(LetterFriends.Cushion(colour, 215), 0);
        return card;
    }

    // With each letter somebody comes nearer to the boat.
    public Node V5()
    {
        var scene = SaveTheShip([
            new("cat", "cat sits", "", "Spell the word cat."),
            new("dog", "dog sits", "", "Spell the word dog."),
            new("pig", "pig sits", "", "Spell the word pig."),
            new("egg", "🥚", "", "Spell the word egg."),
        ]).Lying(AsOne(
            Landscape(new(Place.Beach), 1.7f, -400, 370),
            // Morning, rain, sunset and night: an hour for each word.
            WithEachQuestion(new[] { Mood.Day, Mood.Rain, Mood.Evening, Mood.Night }.Select(hour => Landscape(new(Place.Beach, hour), 1.7f, -400, 370))),
            // They come over a jetty.
            AsOne(new[] { 480f, 900 }.Select(x => Box(x, -70, 40, 170, 8, "#A8734A", "#7A4E30"))),
            Plank(430, 4, 1120, 44),
            Pic("🐚", -800, -350, 170),
            Friend("🦀", -470, Pose.Cheer, .6f, -340),
            Pic("🪣", 800, -250, 240)));
        scene["Ship"].Scale = new(1.5f);
        (scene["from"].Position, scene["to"].Position) = (new(-1300, 190), new(-600, 190));
        (scene["AnsButtons"].Position, scene["ProButtons"].Position) = (new(120, -112), new(120, -313));
        scene["AnsButtons"].Scale = scene["ProButtons"].Scale = new(1.2f);
        scene["Main"].Scale = new(1.45f);
        // Who is spelled sails with the mouse.
        foreach (var (picture, at) in scene["Main"].Children.Zip([new Vector2(15, -48), new(92, -58), new(165, -58)]))
        {
            // Zip ends with the shorter list, so the three places serve the first three pictures.
            // The egg gets none, for ComesToTheBoat shows the chick instead.
            var sails = scene["Ship"].Add(Later(Pic(picture.Get<Picture>()!.Sprite!, at.X, at.Y, 115).Floating()));
            picture.Add(new Instead { of = sails });
        }
        // The inner Add runs first, so the chick already has its index in Main when the component
        // uses it. It comes after the loop above, which takes Main's children for the pictures of
        // the words.
        scene["Main"].Add(new ComesToTheBoat { hatches = scene["Main"].Add(Later(Pic("🐣", 0, -20, 330))) });
        return scene;
    }
}

/// <summary>Comes over the sand with every letter of its name.</summary>
public sealed class ComesToTheBoat : Component
{
    const float Far = 620, Step = 300, Foot = 245;

    public Node? hatches;

    protected override void OnFrame()
    {
        var part = Node.Above<ShipSpellPart>()!;
        var isLast = part.questionNum == part.problems.Length;
        if (isLast) Node.Children.ShowOnly(hatches!.Index);
        // Each letter brings Main 300 nearer: 620, 320, 20. On the last question curIdx no longer
        // counts, and it goes to 20 at once.
        var to = Far - Step * (isLast ? 2 : part.curIdx);
        // To the right, as when a new word begins, Main jumps at once. To the left it goes a tenth
        // of the remaining way in each frame: from 620 towards 320 it comes to 590, then 563. So x
        // is never less than to.
        var x = to > Node.Position.X ? to : Node.Position.X + (to - Node.Position.X) * .1f;
        // The sine makes hops of up to 30, one for about every 126 of the way. The last factor
        // lets them die down over the final 40, so Main comes to rest exactly at Foot.
        Node.Position = new(x, Foot + 30 * MathF.Abs(MathF.Sin(x / 40)) * Math.Min(1, (x - to) / 40));
    }
}

/// <summary>The ABC train stops eight times on its way to the sea.</summary>
public sealed class Stretches : Component
{
    /// <summary>
    /// Starts at 0 because the first landscape is the one that is there from the beginning.
    /// </summary>
    int shown;

    protected override void OnFrame()
    {
        // The letter to be brought next decides: when C is in, countNum is 2 and StopOf(3) gives
        // stop 1. After Z StopOf(26) still gives 7, so the last landscape stays.
        var stretch = C1_L24.StopOf(Node.Above<CardDragTrainPart>()!.countNum + 1);
        if (stretch == shown) return;
        Node.Children.ShowOnly(stretch);
        shown = stretch;
    }
}
