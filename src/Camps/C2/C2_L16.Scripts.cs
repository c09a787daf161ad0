namespace Kestova.Camps;

/// <summary>Two days of three meals. The sun goes from breakfast to lunch to dinner, when it gets dark.</summary>
public class C2_L16_V2 : IntroPart
{
    static readonly Color day = new(96, 210, 254), evening = new(255, 166, 92), dusk = new(43, 96, 116);

    public Node? sunObj, morning, lunch, dinner;

    /// <summary>The sky.</summary>
    public Visual? back;

    /// <summary>Moon and stars. They come when the sun is gone.</summary>
    public Node? night;

    Tween? way, fading;

    protected override int SectionCount => 6;

    public override void Next()
    {
        if (sectionNo == SectionCount - 1) sunObj!.Parent!.Hide();
        base.Next();
    }

    protected override void BeginSection()
    {
        MoveSun(sectionNo % 3);
        base.BeginSection();
    }

    void MoveSun(int meal)
    {
        way?.Stop();
        fading?.Stop();
        if (meal == 0) sunObj!.WorldPosition = morning!.WorldPosition;
        else way = Rise(sunObj!.WorldPosition, (meal == 1 ? lunch : dinner)!.WorldPosition, lunch!.WorldPosition.Y + 80);
        (back!.Color, night!.Opacity) = (day, 0);
        if (meal == 2) fading = Count(0, 1, 1, GetDark);
    }

    // It goes over people's heads, in a bow.
    Tween Rise(Vector2 from, Vector2 to, float top)
    {
        var over = new Vector2(from.Y < to.Y ? from.X : to.X, top);
        return Count(0, 1, 1, share => sunObj!.WorldPosition = Vector2.Lerp(Vector2.Lerp(from, over, share), Vector2.Lerp(over, to, share), share));
    }

    // First the sky is orange.
    void GetDark(float share)
    {
        back!.Color = share < .5f ? day.Mix(evening, share * 2) : evening.Mix(dusk, share * 2 - 1);
        night!.Opacity = Math.Max(0, share * 2 - 1);
    }
}

/// <summary>Two dishes for each guest; they stay on the table. First a hand brings an egg and rice.</summary>
public class C2_L16_V3 : GladTwoDragPart
{
    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Current?._questionText, Current?._questionAudio, cut: false);
        yield return 2;
        yield return Run(Bring(firstObj!, secondObj!, "egg", copy => clone_fObj = copy));
        yield return Run(Bring(thirdObj!, forthObj!, "rice", copy => clone_tObj = copy));
        cursorObj!.Hide();
        yield return 2;
        CallEndTutorial();
    }

    Steps Bring(Node dish, Node guest, string name, Action<Node> copied)
    {
        Node? carried = null;
        yield return Run(cursorObj!.Demonstrate(dish, guest, dragMode == ITemDragDropMode.Disable, copy => copied(carried = copy)));
        cursorObj!.MoveUnder(Node, keepPlace: true);
        carried!.Hide();
        guest[name].Show();
    }

    void CallEndTutorial()
    {
        foreach (var dish in new[] { "rice", "egg" }) forthObj![dish].Hide();
        Run(EndTutorial());
    }

    // Who has got both dishes eats them up.
    public override Steps CorrectAnswer()
    {
        Run(EatUp(Guest, qstr[0], qstr[2]));
        return base.CorrectAnswer();
    }

    Node Guest => slotItemList.First(s => s.Name == qstr[1]);

    static Steps EatUp(Node guest, params string[] dishes)
    {
        var actor = guest.Below<Actor>()!;
        (actor.Holds, actor.Pose) = (guest[dishes[0]].Get<Picture>()!.Sprite, Pose.Eat);
        yield return 1.8f;
        foreach (var dish in dishes) guest[dish].Get<Picture>()!.Sprite = "plate on a table";
        (actor.Holds, actor.Pose) = (null, Pose.Cheer);
    }

    // What is served stays. Who goes back finds the dishes of that question ready again.
    public override void ReturnOldPos() { }

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        foreach (var dish in dragItemList.Where(d => qstr.Contains(d.Name)))
        {
            dish.Show();
            Guest[dish.Name].Get<Picture>()!.Sprite = dragItems.First(d => d._identifier == dish.Name)._sprite;
        }
    }
}

/// <summary>Six pages, and then a song, line by line.</summary>
public class C2_L16_V4 : IntroPart
{
    public Clip?[] songaudio = [];

    /// <summary>What is played under all of its lines.</summary>
    public Clip? song;

    /// <summary>A picture for each line.</summary>
    public Node? songtrans;

    public string[] song_txt = [];

    int songIdx;

    public override IEnumerable<string> Lacks()
    {
        if (songtrans is null || songtrans.Children.Count > Math.Min(songaudio.Length, song_txt.Length))
            yield return "a clip and a line for each picture of its song";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void Next()
    {
        if (sectionNo < SectionCount - 1)
        {
            base.Next();
            return;
        }
        Buttons(false);
        EndSection();
        sectionNo++;
        Run(PlaySong());
    }

    Steps PlaySong()
    {
        _audioSource.Stop();
        _audioSource.PlayOnce(song);
        for (; songIdx < songtrans!.Children.Count; songIdx++)
        {
            var picture = songtrans.Children[songIdx];
            picture.Show();
            Narrate(song_txt[songIdx], songaudio[songIdx], cut: false);
            yield return (songaudio[songIdx]?.Length ?? 0) - Melody.Overlap;
            picture.Hide();
        }
        yield return 2;
        EndPart();
    }
}

/// <summary>Food goes to its written name, which vanishes.</summary>
public class C2_L16_V5 : GladDragPart
{
    public override Steps ClickedRight(Node t)
    {
        t.Parent![0].Get<Label>()!.Text = "";
        return base.ClickedRight1(t);
    }
}

/// <summary>The day goes on with every answer.</summary>
public class C2_L16_V7 : PicturedQuiz;
