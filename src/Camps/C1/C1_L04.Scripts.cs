namespace Kestova.Camps;

/// <summary>Somebody sleeps, laughs in the sleep, sneezes, and wakes up.</summary>
public abstract class SleeperPart : IntroPart
{
    public Node? sleepObj, wakeObj;
    public Node[] laughObjects = [], sneezeObjects = [];

    protected void Look(Node? how)
    {
        foreach (var other in laughObjects.Concat(sneezeObjects).Append(sleepObj).Append(wakeObj)) other?.Hide();
        how?.Show();
    }

    protected Steps Play(Node[] moves, Node? then)
    {
        foreach (var move in moves)
        {
            Look(move);
            yield return .2f;
        }
        Look(then);
    }

    protected virtual Sprite Tickled(int place, bool half) => C1_L04.Tickled(place, half);

    protected static void Stretch(Node look, Sprite body) => look.AllBelow<Picture>().First(p => p.Sprite?.Name.StartsWith("teddy") == true).Sprite = body;

    /// <summary>The leg kicks, the arm waves, or all of him shakes.</summary>
    protected Steps Laugh(int place)
    {
        foreach (var (i, look) in laughObjects.Index()) Stretch(look, Tickled(place, i > 0));
        return Play([.. laughObjects, .. laughObjects], sleepObj);
    }
}

/// <summary>A feather tickles the part of the body that is named.</summary>
public class C1_L04_V1 : SleeperPart
{
    /// <summary>Each holds three pages on which friends tickle that place: by day, in the evening and at night.</summary>
    public Node? footFeather, legFeather, stomachFeather, noseFeather, NeckFeather, armFeather, handFeather;

    /// <summary>Where the sleeper lies, and what is seen behind.</summary>
    public Node? bed, land;

    /// <summary>Marks: where the bed lies in each section, and how near the eye is.</summary>
    public Node[] views = [];

    Node?[] Feathers => [footFeather, legFeather, stomachFeather, armFeather, handFeather, NeckFeather, noseFeather];

    const int Foot = 0, Arm = 3, Hand = 4, Nose = 6, Last = 20;

    // Which feather each section needs.
    static readonly int[] order = [0, 1, 2, 3, 4, 5, Nose, 1, 3, 2, 4, 5, 0, Nose, 4, 0, 2, 5, 1, 3, Nose];

    int Hour => sectionNo / Feathers.Length;

    // His toes curl. An arm stays below the feather.
    protected override Sprite Tickled(int place, bool half) => place switch
    {
        Foot => C1_L04.Sole(half ? 1 : 2),
        Arm or Hand => C1_L04.StretchedOut,
        _ => base.Tickled(place, half),
    };

    public override Steps Init()
    {
        Turn();
        yield return Node[0].ComeIn(Entrance.FromSide, .7f);
        yield return 1.5f;
        yield return .5f;
        BeginSection();
    }

    // Nobody should miss a sneeze: its buttons come afterwards.
    protected override void Told()
    {
        if (sectionNo >= order.Length || order[sectionNo] != Nose) base.Told();
    }

    protected override void EndSection()
    {
        // A sneeze that is still to come belongs to the section before.
        StopSteps();
        // Once he is awake, he stays awake.
        if (sectionNo < Last) Look(sleepObj);
        foreach (var feather in Feathers) feather?.Hide();
    }

    protected override void BeginSection()
    {
        Look(sleepObj);
        PlayContent(sectionNo);
        isStart = true;
        if (sectionNo >= order.Length) return;
        Turn();
        var place = order[sectionNo];
        Feathers[place]!.Show();
        Feathers[place]!.Children.ShowOnly(Hour);
        Stretch(sleepObj!, place == Foot ? C1_L04.Sole(0) : C1_L04.StretchedOut);
        if (place == Nose) Blow(false);
        Run(Feel(place));
    }

    // What is far away moves less.
    void Turn()
    {
        var (zoom, at) = (views[sectionNo].Scale.X, views[sectionNo].Position);
        (bed!.Zoom, bed.Position) = (zoom, at);
        (land!.Zoom, land.Position) = (1.3f + (zoom - 1) * .3f, at * .2f);
        // It is morning when he wakes up.
        land.Children.ShowOnly(sectionNo == Last ? 0 : Hour);
    }

    // Whoever tickles a nose is blown away.
    void Blow(bool away)
    {
        var page = noseFeather![Hour]["itches"];
        page["tickles"].Active = !away;
        page["blown away"].Active = away;
    }

    Steps Feel(int place)
    {
        if (place != Nose)
        {
            yield return .6f;
            for (var i = 0; i < 3; i++) yield return Run(Laugh(place));
            yield break;
        }
        yield return HeardOut(2);
        Blow(true);
        Narrate("ACHOO!", Spoken("Achoo!", "bear"));
        yield return Run(Play(sneezeObjects, sectionNo == Last ? wakeObj : sneezeObjects[^1]));
        yield return sectionNo == Last ? 2 : 1.4f;
        if (sectionNo != Last) Look(sleepObj);
        Buttons(true);
    }
}

/// <summary>The child tickles with the feather. The last touch wakes the sleeper.</summary>
public class C1_L04_V2 : SleeperPart
{
    const int Last = 8;

    /// <summary>It jumps to wherever the finger touches.</summary>
    public Node? feather;

    /// <summary>What he plays while each place is tickled. The sneeze blows the last one away.</summary>
    public Node[] stuck = [];

    /// <summary>Who looks on, in turn.</summary>
    public Node[] watchers = [];

    // How near the eye is in each section, and how far the stage moves. All places to touch stay above the line.
    static readonly (float Zoom, float X, float Y)[] views =
        [(1, 0, 0), (1.2f, -170, 0), (1.25f, 200, -40), (1.2f, 180, -30), (1.3f, -260, -50), (1.1f, 80, -20), (1.1f, 60, -30), (1.25f, -190, -60), (1.3f, 200, -60)];

    bool wasDown;

    protected override void BeginSection()
    {
        watchers.ShowOnly(sectionNo % watchers.Length);
        stuck.ShowOnly(-1);
        See(views[sectionNo]);
        base.BeginSection();
    }

    void See((float Zoom, float X, float Y) view)
    {
        Node.ScaleTo(view.Zoom, .5f).Ease(Ease.InOut);
        Node.MoveTo(new Vector2(view.X, view.Y), .5f).Ease(Ease.InOut);
    }

    static int PlaceOf(int section) => section == 6 ? 2 : section;

    public override Steps Init()
    {
        yield return 1.5f;
        yield return .7f;
        BeginSection();
    }

    protected override Node? Section => null;

    protected override void EndSection() => feather?.Hide();

    // Touches count while isStart is set; the buttons never come.
    protected override void OnFrame()
    {
        var down = World.Pointer.IsDown;
        if (down && !wasDown && feather is not null)
        {
            feather.Show();
            feather.PointAt(World.Pointer.Position);
        }
        wasDown = down;
        // It covers nothing for long.
        if (World.Pointer.Rested > .5) feather?.Hide();
        if (isStart) Shared.Beckon(() => Node.Child("places")?.Child(PlaceOf(sectionNo)));
    }

    public void TouchBodyPart(int bodyPartId)
    {
        if (!isStart) return;
        if (bodyPartId != PlaceOf(sectionNo))
        {
            Node["places"][bodyPartId].ShakeHead();
            return;
        }
        isStart = false;
        Player.PlayRightClickClip();
        stuck.ShowOnly(sectionNo);
        Run(sectionNo == Last ? WakeAnimation() : LaughAnimation());
    }

    Steps LaughAnimation()
    {
        yield return Run(Laugh(PlaceOf(sectionNo)));
        Next();
    }

    Steps WakeAnimation()
    {
        stuck[Last].MoveTo(new Vector2(-700, 400), 1.6f);
        Node.Get<Backdrop>()!.Mood = Mood.Day;
        See(views[0]);
        yield return Run(Play(sneezeObjects, wakeObj));
        EndSection();
        Node.Child("places")?.Hide();
        PlayContent(9);
        wakeObj!.ThrowStars();
        yield return 1.5f;
        EndPart();
    }
}

/// <summary>Six women, and one more with each section; then the men.</summary>
public class C1_L04_V3 : IntroPart
{
    const int First = 6, Men = 5;

    public Node? womenParent, menParent;

    /// <summary>What the women sit in, and who sleeps there.</summary>
    public Node? boat, passenger;

    public override Steps Init()
    {
        yield return .3f;
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        womenParent!.Active = sectionNo < Men;
        menParent!.Active = sectionNo >= Men;
        // It sinks deeper with each of them.
        foreach (var piece in new[] { boat!, passenger!, womenParent }) piece.MoveTo(new Vector2(0, -36 * (sectionNo % Men)), .6f);
        var group = sectionNo < Men ? womenParent : menParent;
        var count = First + sectionNo % Men;
        for (var i = 0; i < group.Children.Count; i++) group[i].Active = i < count && (count > First || i == 0);
        if (count == First) Run(Gather(group));
        PlayContent(sectionNo);
        isStart = true;
    }

    Steps Gather(Node group)
    {
        for (var i = 0; i < First; i++)
        {
            group[i].Show();
            yield return .1f;
        }
    }
}

/// <summary>Ten fingers, up and down again.</summary>
public class C1_L04_V4 : SpokenSong
{
    public Node? fingerParent;

    /// <summary>Where the fingers are in each line, and what stands before them there.</summary>
    public Node? places, fronts;

    bool isLate;

    /// <summary>Entry k shows so many fingers.</summary>
    public Node[] fingersList = [];

    protected override (string, float)[] Lines =>
    [
        ("", 3.958f),
        ("One little, two little, three little fingers.", 3.584f),
        ("Four little, five little, six little fingers.", 3.625f),
        ("Seven little, eight little, nine little fingers.", 3.625f),
        ("Ten fingers on my hands.", 3.708f),
        ("Ten little, nine little, eight little fingers.", 3.625f),
        ("Seven little, six little, five little fingers.", 3.75f),
        ("Four little, three little, two little fingers.", 3.667f),
        ("One finger on my hand.", 0),
    ];

    protected override (int, float)[] Pictures =>
    [
        (0, 3.958f), (1, .917f), (2, .875f), (3, 1.792f), (4, .917f), (5, .833f), (6, 1.875f), (7, .833f), (8, 1), (9, 1.792f), (10, 4.458f),
        (9, 1.083f), (8, 1.792f), (7, .875f), (6, 1), (5, 1.875f), (4, .917f), (3, .75f), (2, 2), (1, 0),
    ];

    public override Steps Init()
    {
        itemsList = fingersList;
        isLate = false;
        yield return fingerParent!.ComeIn(Entrance.FromAbove, .75f);
        yield return 1.5f;
        Sing();
    }

    // Three fingers have one place, on their way up another one than down.
    protected override void OnFrame()
    {
        base.OnFrame();
        var count = Array.FindIndex(fingersList, f => f.Active);
        isLate |= count == 10;
        var line = !isLate ? Math.Max(0, count - 1) / 3 : count == 10 ? 3 : 7 - (count + 1) / 3;
        places!.Children.ShowOnly(line);
        fronts!.Children.ShowOnly(line);
    }
}

/// <summary>Pop so many balloons, whichever they are; each is counted aloud.</summary>
public class C1_L04_V5 : BalloonPart
{
    static readonly int[] counts = [7, 9, 6, 10, 8];

    public Node? pinTrans;
    public Node[] balloons = [];

    /// <summary>Another place for each section, and who hangs on the balloons there.</summary>
    public Node[] places = [], riders = [];

    // How high somebody hangs at first, how deep he sinks with the balloons, and how far he falls with the last one.
    const float High = 180, Deep = 230, Fall = 130;

    public Clip?[] clipNumberList = [];
    public bool canClick;

    int _clickBalloonCount;
    readonly List<Node> popped = [];

    public override Steps Init()
    {
        yield return Node["sky"].ComeIn(Entrance.FromAbove, .6f);
        yield return 1.5f;
        BeginSection();
    }

    // Balloons can be popped when the line has been told.
    protected override void OnFrame()
    {
        pin = pinTrans;
        base.OnFrame();
        if (HasTold()) canClick = true;
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        canClick = false;
        _clickBalloonCount = 0;
        places.ShowOnly(sectionNo);
        riders[sectionNo].Position = new(0, High);
        foreach (var guest in Guests) guest.Hide();
        places[sectionNo]["plop"].Hide();
        foreach (var number in popped) number.Destroy();
        popped.Clear();
        foreach (var balloon in balloons)
        {
            balloon.Show();
            Mend(balloon);
        }
        PlayContent(sectionNo);
        isStart = true;
    }

    public void ClickBalloon(int balloonIdx)
    {
        var balloon = balloons[balloonIdx];
        // What is popping already doesn't count again.
        if (!canClick || sectionNo >= counts.Length || !balloon[0].Active) return;
        if (++_clickBalloonCount > counts[sectionNo]) Stretch(balloon);
        else
        {
            Run(Burst(balloon));
            // The numbers line up over those who were in the balloons, and no string crosses them.
            var guest = Guests[_clickBalloonCount - 1];
            popped.Add(Node["sky"].Add(C1_L04.Counted(_clickBalloonCount, guest.Position + new Vector2(0, guest[0].Height / 2 + 50), Balloons.Colours[balloonIdx * 5 % 6])));
            Land(guest, balloon.Position);
            // With the last one he falls in.
            var isLast = _clickBalloonCount == counts[sectionNo];
            riders[sectionNo].MoveTo(new Vector2(0, High - Deep * _clickBalloonCount / counts[sectionNo] - (isLast ? Fall : 0)), isLast ? .25f : .4f);
            if (isLast)
            {
                places[sectionNo]["plop"].Show();
                World.Play("fx:splash", .7f);
            }
            Run(PlayNumber(_clickBalloonCount));
        }
    }

    // There was somebody in each.
    IReadOnlyList<Node> Guests => places[sectionNo]["guests"].Children;

    static void Land(Node guest, Vector2 from)
    {
        guest.Show();
        guest[0].Position = from - guest.Position;
        guest[0].MoveTo(Vector2.Zero, .5f).Ease(Ease.In);
    }

    Steps Burst(Node balloon)
    {
        yield return Run(Pop(balloon, .3f));
        balloon.Hide();
        Mend(balloon);
    }

    Steps PlayNumber(int count)
    {
        Narrate(Counting.Numbers[count - 1], clipNumberList[count - 1]);
        yield return count == counts[sectionNo] ? 2 : 1;
        if (count == counts[sectionNo]) Next();
    }
}

/// <summary>A string down to whoever is there, wherever that is.</summary>
public sealed class HeldBy : Component
{
    public Node[] Hands = [];

    protected override void OnFrame()
    {
        if (Array.Find(Hands, h => h.Shown) is { } hand) Node.Get<Line>()!.Points = [Vector2.Zero, Node.FromWorld(hand.WorldPosition)];
    }
}

/// <summary>Find everybody of a kind. Who is found comes into the light.</summary>
public class C1_L04_V6 : IntroPart
{
    static readonly (string Kind, int Count)[] wanted = [("man", 5), ("woman", 1), ("boy", 2), ("girl", 3)];

    public Clip?[] clipNumberList = [];
    public Clip? clipGood;
    public Node[] manObjList = [], womanObjList = [], boyObjList = [], girlObjList = [];

    /// <summary>When all of a kind are found, they bring one.</summary>
    public Node[] gifts = [];

    /// <summary>All windows, and which of them are there with each question.</summary>
    public Node[] windows = [];

    protected override void OnStart()
    {
        ShowSix();
        base.OnStart();
    }

    static readonly int[][] seen = [[0, 2, 5, 1, 7, 11], [4, 0, 6, 3, 8, 2], [3, 10, 8, 5, 9, 6], [1, 9, 4, 7, 8, 10]];

    int _rightClickCount;

    void ShowSix()
    {
        foreach (var window in windows) window.Hide();
        foreach (var (i, number) in seen[sectionNo].Index())
        {
            (windows[number].Position, windows[number].Zoom) = (new(-430 + i % 3 * 430, i < 3 ? 205 : -195), 1.45f);
            windows[number].Show();
        }
    }

    Node[][] People => [manObjList, womanObjList, boyObjList, girlObjList];

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    // Taps count while isStart is set; the buttons never come.
    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        _rightClickCount = 0;
        foreach (var person in People.SelectMany(p => p))
        {
            person.Lit(false);
            Open(person, false);
        }
        ShowSix();
        PlayContent(sectionNo);
        isStart = true;
    }

    /// <param name="strItemName">The kind and the number, as in "girl-2".</param>
    public void ClickItem(string strItemName)
    {
        if (!isStart) return;
        var name = strItemName.Split('-');
        var kind = Array.FindIndex(wanted, w => w.Kind == name[0]);
        var person = People[kind][int.Parse(name[1])];
        if (kind != sectionNo)
        {
            person.ShakeHead();
            return;
        }
        if (person.Get<Visual>()!.Color.A > 0) return;
        person.Lit(true);
        person.Shine();
        Open(person, true);
        _rightClickCount++;
        Run(PlayNumber());
    }

    public void ClickGuest(Node guest)
    {
        if (isStart) guest.ShakeHead();
    }

    // What they are doing at home.
    static readonly Dictionary<string, Pose[]> deeds = new()
    {
        ["man"] = [Pose.BrushTeeth, Pose.PlayTheViolin, Pose.Phone, Pose.Eat, Pose.TakeAPhoto],
        ["woman"] = [Pose.Drink],
        ["boy"] = [Pose.Cheer, Pose.Shout],
        ["girl"] = [Pose.Wave, Pose.Cheer, Pose.Sing],
    };

    // Whoever is found pulls the curtains aside.
    static void Open(Node person, bool open)
    {
        foreach (var side in new[] { -1, 1 }) person[side < 0 ? "left curtain" : "right curtain"].MoveTo(new Vector2(side * (open ? 152 : 114), 0), .3f);
        var friend = person.Below<Actor>()!;
        var name = person.Name.Split('-');
        person["room"].Active = open;
        friend.Pose = open ? deeds[name[0]][int.Parse(name[1])] : Pose.Stand;
    }

    Steps PlayNumber()
    {
        Narrate(Counting.Numbers[_rightClickCount - 1], clipNumberList[_rightClickCount - 1]);
        if (_rightClickCount < wanted[sectionNo].Count) yield break;
        isStart = false;
        yield return 1;
        Narrate("GOOD!", clipGood);
        gifts[sectionNo].Show();
        yield return 1;
        sectionNo++;
        if (sectionNo < wanted.Length) BeginSection();
        else EndPart();
    }
}

public class C1_L04_V7 : ColouringPart
{
    protected override int[] Colours => [2, 1, 4, 0, 3, 5, 2, 1, 4, 0, 3, 5, 2, 3, 1];
}

public class C1_L04_V7_new : C1_L04_V7;

/// <summary>With each line somebody sleeps somewhere else, and one comes near to what is asked for. In the end things lie around him, five at a time.</summary>
public sealed class SleepsAnywhere : Component
{
    public Node? Sleeper;
    public Node[] Views = [], Parts = [], Things = [];
    public float[] Zooms = [];
    public Vector2[] At = [];

    int asked = -1;

    /// <summary>Four are asked for in each set, and the last two things complete them.</summary>
    public static int SetOf(int thing) => thing < 8 ? thing / 4 : thing - 8;

    protected override void OnFrame()
    {
        var now = Node.Above<IntroPart>()!.sectionNo;
        if (now == asked || now >= Views.Length) return;
        Run(Go(now, asked < 0 ? 0 : .9f));
        asked = now;
    }

    Steps Go(int section, float after)
    {
        yield return after;
        Views.ShowOnly(section);
        // What is too far aside to be touched waits.
        foreach (var part in Parts) part.Active = section < Parts.Length && (part.Position * Zooms[section] + At[section]).Y > -330;
        foreach (var (i, thing) in Things.Index()) thing.Active = section >= Parts.Length && SetOf(i) == SetOf(section - Parts.Length);
        Sleeper!.ScaleTo(Zooms[section], after / 2).Ease(Ease.InOut);
        Sleeper!.MoveTo(At[section], after / 2).Ease(Ease.InOut);
    }
}

/// <summary>Each question has one try.</summary>
public class C1_L04_V8 : ItemQuiz
{
    protected override void GoOn() => NextQuestion();
}
