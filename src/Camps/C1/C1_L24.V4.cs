/*
 * Runs the train game as a row of 27 stops, of which one is seen at a time. The number of the
 * called letter, 0 for A to 25 for Z and 26 when all have arrived, picks the scenery, the sides
 * and the letters that wait. V4 builds all stops and cards beforehand; the part counts the letters
 * brought, and OnItsWay turns that count into what is shown. The train that the part moves is only
 * three marks, and Rolls passes its way on to the wagons seen after M and Z.
 */
namespace Kestova.Camps;

// The train stops for each letter somewhere else. Who has got in plays with its thing, and the next wagon is free.
public sealed partial class C1_L24
{
    /// <summary>
    /// Length is the distance between two seats and also sets the marks for M and Z, so seats and
    /// way change together.
    /// </summary>
    const float Rails = -330, Length = 280;

    // Where it stops for A to Z, and where all of them arrive.
    static readonly (Place Where, Mood When, float Zoom)[] stops =
    [
        (Place.Station, Mood.Day, 1.3f),
        (Place.Garden, Mood.Day, 1.6f),
        (Place.Playground, Mood.Evening, 1.3f),
        (Place.Street, Mood.Night, 1.5f),
        (Place.Park, Mood.Rain, 1.3f),
        (Place.Farm, Mood.Day, 1.2f),
        (Place.River, Mood.Evening, 1.5f),
        (Place.Castle, Mood.Day, 1.3f),
        (Place.Hills, Mood.Evening, 1.7f),
        (Place.Snow, Mood.Snow, 1.3f),
        (Place.CampSite, Mood.Day, 1.5f),
        (Place.Mountains, Mood.Evening, 1.3f),
        (Place.Cave, Mood.Night, 1.4f),
        (Place.Meadow, Mood.Day, 1.2f),
        (Place.Zoo, Mood.Evening, 1.4f),
        (Place.Jungle, Mood.Day, 1.3f),
        (Place.Farm, Mood.Rain, 1.7f),
        (Place.Castle, Mood.Evening, 1.5f),
        (Place.FutureCity, Mood.Night, 1.2f),
        (Place.Mountains, Mood.Snow, 1.6f),
        (Place.Station, Mood.Evening, 1.4f),
        (Place.Street, Mood.Rain, 1.3f),
        (Place.SchoolYard, Mood.Day, 1.3f),
        (Place.Desert, Mood.Evening, 1.3f),
        (Place.Forest, Mood.Day, 1.5f),
        (Place.Beach, Mood.Night, 1.3f),
        (Place.Beach, Mood.Day, 1.2f),
    ];

    /// <summary>All who wait for the train. Two numbers hope that nobody looks closely.</summary>
    const string Passengers = "ABCDEFGHIJKLMNOPQRSTUVWXYZ27";

    /// <summary>Who waits beside the letter that is called: who looks or sounds like it, and isn't on the train yet.</summary>
    static readonly string[] others =
        ["BC", "DP", "GO", "TO", "FI", "SP", "JQ", "NK", "YL", "KU", "XR", "RT", "NW", "ZU", "QU", "RT", "UW", "SY", "ZX", "VY", "VW", "YW", "XY", "YZ", "Z7", "27"];

    /// <summary>
    /// KindOf deals them out by turns: B to E get bridge, ground, bridge, platform, and O to R
    /// bridge, platform, bridge, ground. The kind sets the height of the waiting letters and of the
    /// free wagon, and whether arches or tracks are drawn.
    /// </summary>
    enum Kind { Ground, Bridge, Platform }

    /// <summary>Letters wait on the ground, below a bridge or on a platform.</summary>
    static Kind KindOf(int called) => called switch
    {
        0 or 13 or 26 => Kind.Ground,
        < 13 => called % 2 == 1 ? Kind.Bridge : called % 4 == 0 ? Kind.Platform : Kind.Ground,
        _ => called % 2 == 0 ? Kind.Bridge : called % 4 == 3 ? Kind.Platform : Kind.Ground,
    };

    /// <summary>The middle of who plays, of the free wagon, and of the first and the last of the three that wait. Every second time all is the other way round.</summary>
    static (float Player, float Wagon, float Left, float Right) SidesOf(int called)
    {
        var (player, wagon, near, far) = KindOf(called) switch
        {
            Kind.Bridge => (-490f, 500f, 172f, 815f),
            Kind.Platform => (-520, 70, 375, 815),
            _ => (-550, 10, 340, 815),
        };
        // called / 2 is a whole number, so the sides change after every two letters: A and B as
        // above, C and D turned round. Turning also swaps near and far, so that Left stays the
        // smaller: 340 and 815 become -815 and -340.
        return called / 2 % 2 == 0 ? (player, wagon, near, far) : (-player, -wagon, -far, -near);
    }

    /// <summary>"B is for ball!" No word so far begins with X.</summary>
    public static string LineOf(int letter) => $"{(char)('A' + letter)} is {(letter == 'X' - 'A' ? "in" : "for")} {alphabet[letter].Word.ToLowerInvariant()}!";

    /// <summary>Where a letter stands while that one is called, if it is there.</summary>
    public static Vector2? PlaceOf(int letter, int called)
    {
        // The test for 26 has to come first, since others ends with Z at 25. letter is an index
        // into Passengers, where 26 and 27 are the two numbers.
        if (called > 25 || (letter != called && !others[called].Contains(Passengers[letter]))) return null;
        var (_, _, left, right) = SidesOf(called);
        var place = others[called].Insert(FewAtOnce.PlaceFor(called, 3), $"{Passengers[called]}").IndexOf(Passengers[letter]);
        // place is 0, 1 or 2, as the called letter is put among the two others. When C is called
        // the ends are -815 and -340, so the three stand at -815, -577.5 and -340, at a height of
        // -330 + 180 = -150.
        return new(left + (right - left) * place / 2, Rails + (KindOf(called) == Kind.Platform ? 390 : 180));
    }

    public Node V4()
    {
        var part = new CardDragTrainPart
        {
            dragMode = ITemDragDropMode.Disable,
            isTutorial = true,
            voice = "fox",
            trainSound = "tune@marimba:C4+G4:0.25 C5:0.25 C4+G4:0.25 C5:0.25 D4+A4:0.25 D5:0.25 D4+A4:0.25 D5:0.25 E4+B4:0.25 E5:0.25 E4+B4:0.25 E5:0.25 F4+C5:0.25 F5:0.25 F4+C5:0.25 F5:0.25 G4+D5:0.25 G5:0.25 G4+D5:0.25 G5:0.25",
        };
        // There are 28 cards for 26 gaps. The 2 and the 7 are never called, as m_answerList ends
        // with Z.
        part.dragItems = [.. Passengers.Select(letter => new Card { _identifier = $"{letter}" })];
        part.slotItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.dragItemList = [.. Passengers.Select((letter, i) => AsAFriend(DragCard($"{letter}", 260, 260), Paint(i)))];
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 260, 260, y: 150))];
        (part.headTrans, part.mboxTrans, part.zboxTrans) = (Group("head", 0, 0, 0, 0), Group("M", 13 * Length, 0, 0, 0), Group("Z", 26 * Length, 0, 0, 0));
        // From these marks MoveTrain reads its way: 13 * 280 = 3640 after M and 26 * 280 = 7280
        // after Z. The train's X becomes the same with a minus.
        part.train = Group("train", 0, 0, 0, 0, part.headTrans, part.mboxTrans, part.zboxTrans);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        // OnItsWay finds stops and letters by their index, so both have to keep this order. Stop
        // 26 has no gap; ElementAtOrDefault gives null there, where an index would throw.
        return Scene(part,
        [
            part.train,
            new Node("stops") { With = { stops.Select((_, i) => i == 0 ? Stop(i, part.slotItemList[i]) : Later(Stop(i, part.slotItemList.ElementAtOrDefault(i)))) } }.Fill(),
            Group("letters", 0, 0, 0, 0, part.dragItemList.Select(Waiting)),
            new Node("way") { With = { new OnItsWay() } },
            part.cursorObj,
        ]);
    }

    /// <summary>
    /// called is the letter still to be brought, so the one that plays is the letter before it: A
    /// at B's stop, Z at stop 26. At stop 0 nobody has got in yet, and the engine stands there.
    /// </summary>
    static Node Stop(int called, Node? free)
    {
        var (where, when, zoom) = stops[called];
        var (player, wagon, left, right) = SidesOf(called);
        var kind = KindOf(called);
        // A wagon of height 100 reaches 106 below its point, so Rails + 126 brings its wheels to
        // Rails + 20, where the tracks are. On a bridge it stands at 190, above the arches.
        return View(where, when, zoom,
            called is 13 or 26 ? PassesBy(called) : null,
            kind == Kind.Bridge ? AsOne(Viaduct(0, 3)).At(wagon, 60).Sized(.78f) : Near("tracks", 0, Rails + 20, 2000),
            kind == Kind.Platform ? Platform((left + right) / 2) : null,
            free is null ? null : Group("free", wagon, kind == Kind.Bridge ? 190 : Rails + 126, 0, 0, free, Wagon(Paint(called), 300, 100)),
            called == 0 ? Engine(-540, Rails + 270, 620) : Group("plays", called == 26 ? 200 : player, Rails, 0, 0, Plays((char)('A' + called - 1))).Sized(kind != Kind.Ground ? 1.15f : called == 13 ? 1 : 1.1f));
    }

    /// <summary>
    /// x is the middle of the three that wait. From first to last they stand 440 apart and a card
    /// is 260 wide, so they need 700 of the slab's 760.
    /// </summary>
    static Node Platform(float x) => AsOne(
        Box(x, Rails + 85, 720, 230, 10, "#F0DCC0", "#C9A985"),
        Box(x, Rails + 200, 760, 44, 14, "#FFF1DC", "#D9BD98"),
        Box(x, Rails + 200, 760, 12, 4, "#FFC93C"));

    // After M and after Z the whole train is seen.
    static Node PassesBy(int called) => AsOne(AsOne(Viaduct(100)), Group("long train", 0, 170, 0, 0,
        new Rolls(),
        called == 13 ? Engine(-540, 30, 330) : null,
        AsOne(Enumerable.Range(called - 13, called == 13 ? 13 : 12).Select(i => Seat((char)('A' + i), -500 + (i + 1) * Length)))));

    /// <summary>
    /// x is counted in the group that Rolls moves. M sits at -500 + 13 * 280 = 3140 and so comes to
    /// -500 when the train has gone its 3640.
    /// </summary>
    static Node Seat(char letter, float x) => Group("seat", x, 0, 0, 0, Walker(letter, 0, 170, 120), Wagon(Paint(letter - 'A'), 250, 110));

    static Node Waiting(Node card)
    {
        var home = Home(card);
        home.Remove(home.Get<Shape>()!);
        home.Remove(home.Get<Surface>()!);
        // The shadow lies 172 below the card's middle: at Rails + 8 on the ground, and at Rails +
        // 218 on a platform, whose slab reaches up to Rails + 222.
        home.Add(Oval(0, -172, 230, 36, Color.Ink.Fade(.22f)), 0);
        return Later(home);
    }

    static Node AsAFriend(Node card, Color colour)
    {
        var back = card["back"].Get<Shape>()!;
        (back.Color, back.Bottom, back.Shadow) = (Color.Clear, Color.Clear, 0);
        var letter = card["face"]["text"].Get<Label>()!;
        (letter.FontSize, letter.Color) = (194, Color.White);
        // Cushion and font are measured for the cards of 260 that V4 makes; if those change, both
        // have to follow.
        card.Add(LetterFriends.Cushion(colour, 372), 0);
        return card;
    }

    /// <summary>What a letter does with its thing. The ground is at 0.</summary>
    static Node Plays(char letter)
    {
        var thing = alphabet[letter - 'A'].Picture;
        // foot is where the letter stands; the walker is set .73 of its size higher, 211.7 for the
        // usual 290.
        Node Letter(float x = -170, float foot = 0, float size = 290) => Walker(letter, x, size, foot + size * .73f).Shining();
        Node Lies(float size = 380, float x = 190) => Pic(thing, x, size * .48f, size);
        static Node Who(string who, Pose pose, float size) => Friend(who, 190, pose, size, 0);
        // Where a motion follows AsOne, letter and thing move as one body, as B does with its own.
        // Where they move apart, each has its own motion and moment, as for A at .2 and .3. The
        // last arm is Z's.
        return letter switch
        {
            'A' => AsOne(Letter().Wobbles(8, .2f).Wobbles(8, 1), Lies(420).Bobs(0, 90, .3f).Bobs(0, 90, 1.1f)),
            'B' => AsOne(Pic(thing, 0, 190, 400), Letter(0, 360, 250)).Bobs(90, 0, .1f, .5f).Bobs(-90, 0, 1.1f, .5f),
            'C' => AsOne(Letter(-190).Bobs(0, 60, .2f).Bobs(0, 60, 1), Who("🐈", Pose.Dance, 1.05f)),
            'D' => AsOne(Cord("#B0563A", 12, new(-50, 150), new(90, 190)), Letter(-150, 0, 260).Turned(8), Who("🐕", Pose.Run, .95f)).Bobs(40, 0, .2f, .5f),
            'E' => AsOne(Pic(thing, -140, 150, 320).Wobbles(6, .2f).Wobbles(6, 1), Letter(-140, 255, 180).Wobbles(6, .2f).Wobbles(6, 1), Who("🐔", Pose.Shout, .9f)),
            'F' => AsOne(Letter(), Oval(190, 20, 430, 110, "#8FD8FF", "#3D9BFF"), Pic(thing, 190, 290, 340).Bobs(0, 80, .1f).Bobs(0, 80, .8f), Pic("💦", 190, 60, 230)),
            'G' => AsOne(Letter().Wobbles(8, .2f).Wobbles(8, 1), Lies(470).Bobs(0, 50, .3f).Bobs(0, 50, 1.1f)),
            'H' => AsOne(Letter(70, 260, 220), Pic(thing, 0, 260, 540)).Bobs(0, 50, .1f).Bobs(0, 50, .8f),
            'I' => AsOne(Letter().Bobs(0, 60, .2f).Bobs(0, 60, 1), Lies(470).Wobbles(5, .3f).Wobbles(5, 1.1f)),
            'J' => AsOne(Letter().Turned(8).Wobbles(6, .2f), Lies(440).Wobbles(6, .5f).Wobbles(6, 1.2f)),
            'K' => AsOne(Cord(Color.White, 8, new(-30, 280), new(160, 400)), Pic(thing, 200, 430, 360), Letter(-170, 80)).Bobs(0, 50, .2f, .6f).Bobs(0, 50, 1.4f, .6f),
            'L' => AsOne(Glowing(thing, 170, 230, 420), Letter(-150)),
            'M' => AsOne(Letter().Bobs(0, 50, .2f).Bobs(0, 50, 1), Lies(420).Wobbles(6, .4f).Wobbles(6, 1.2f)),
            'N' => AsOne(Letter(-200).Turns(-16, .6f, .2f), Lies(400, 200).Wobbles(8, .2f), Pic("💨", -10, 100, 190).Mirrored().Comes(.6f)),
            'O' => AsOne(Letter(), Lies(380).Turns(360, .1f, 1.5f)),
            'P' => AsOne(Oval(0, 10, 760, 120, "#8A5A3C", "#6B4632"), Letter().Bobs(0, 80, .2f).Bobs(0, 80, 1), Who("🐷", Pose.Dance, .85f)),
            'Q' => AsOne(AsOne(Letter(0), Pic("👑", 0, 500, 190)).At(-180, 0).Turns(14, .3f, .4f).Turns(0, 1, .4f), Who("👸🏻", Pose.Wave, .8f)),
            'R' => AsOne(Letter().Wobbles(8, .2f).Wobbles(8, 1), Who("🤖", Pose.Dance, .95f)),
            'S' => AsOne(Letter(-170, 0, 260), Pic(thing, -150, 450, 230).Turned(180)).Wobbles(5, .2f).With(Lies(440)),
            'T' => AsOne(Pic(thing, 0, 210, 470), Letter(125, 345, 165)).Bobs(-60, 0, .1f, .6f),
            'U' => AsOne(Pic(thing, 130, 480, 500), Letter(-60, 110)).Bobs(0, 60, .2f, .6f).Bobs(0, 60, 1.4f, .6f),
            'V' => AsOne(Letter(0, 275, 200), Pic(thing, 0, 180, 540)).Bobs(60, 0, .1f, .5f).Bobs(60, 0, 1.1f, .5f),
            'W' => AsOne(Letter(-60, 0, 250), Pic(thing, -10, 500, 300).Wobbles(10, .2f), Pic("💦", 190, 180, 210).Comes(.3f)),
            'X' => AsOne(Letter().Wobbles(8, .2f).Wobbles(8, 1), Who("fox", Pose.Cheer, .95f)),
            'Y' => AsOne(Cord(Color.White, 8, new(-25, 190), new(205, 265)), Letter(), Lies(300, 210)),
            _ => AsOne(Letter(-240).Bobs(0, 60, .2f).Bobs(0, 60, 1), Who("🦓", Pose.Run, 1.2f)),
        };
    }
}

/// <summary>Shows where the train stops for the letter that is called, and who waits there. What was right is seen for a moment.</summary>
public sealed class OnItsWay : Component
{
    /// <summary>
    /// While it is -1 no stop has been shown yet, and the first frame doesn't wait.
    /// </summary>
    int stop = -1;
    double since;

    protected override void OnFrame()
    {
        var part = Node.Above<CardDragTrainPart>()!;
        // While dropname is empty A itself is called. countNum can't tell that, for it is 0 both
        // before the first Call and while B is called.
        var called = part.dropname == "" ? 0 : part.countNum + 1;
        // As long as nothing changes, since is renewed in each frame and the next line returns.
        // Once a letter is in, since stands still, and the new stop comes when .5 has passed;
        // until then the old one stays in view.
        if (called == stop) since = World.Time;
        if (stop >= 0 && World.Time - since < .5) return;
        (stop, since) = (called, World.Time);
        part.Node["stops"].Children.ShowOnly(stop);
        foreach (var (i, home) in part.Node["letters"].Children.Index())
        {
            home.Active = C1_L24.PlaceOf(i, stop) is not null;
            // A letter without a place has just been switched off, so it isn't seen at the default
            // (0, 0).
            home.Position = C1_L24.PlaceOf(i, stop) ?? default;
        }
    }
}

/// <summary>It goes with the train.</summary>
public sealed class Rolls : Component
{
    /// <summary>
    /// Only X is taken over, so the group keeps its own height. Read in each frame, it follows the
    /// train while MoveTrain is still moving it.
    /// </summary>
    protected override void OnFrame() => Node.Position = Node.Position with { X = Node.Above<CardDragTrainPart>()!.train!.LocalPosition.X };
}
