namespace Kestova.Camps;

/// <summary>A sky lies over everything and is told about. Then it moves behind the things, and they are asked for.</summary>
public class C3_L01_V2 : IntroTapPart
{
    protected override Node Sections => Node["sections"];

    public override void Next()
    {
        if (sectionNo == introSectionCount && Node.Child("Sky") is { } sky) sky.Index = 0;
        base.Next();
    }
}

/// <summary>A song that goes on to the next part by itself.</summary>
public class C3_L0_V3 : SongPart
{
    const float Rest = 2;

    protected override void OnFrame()
    {
        if (isStart && isSongPlaying && !_audioSource.IsPlaying)
        {
            isSongPlaying = false;
            After(Rest, EndPart);
        }
        else base.OnFrame();
    }
}

/// <summary>A film. The buttons come when it is over.</summary>
public class C3_L01_V3_Back : Part
{
    public StageFilm? _mediaPlayer;

    Routine? playing;

    protected override void OnStart() => PlayVideo();

    public void PlayVideo()
    {
        if (_mediaPlayer is null) return;
        _mediaPlayer.IsPaused = false;
        playing ??= Run(Show(_mediaPlayer));
    }

    Steps Show(StageFilm film)
    {
        yield return film.Run(film.Play());
        playing = null;
        Buttons(true);
    }

    /// <summary>One button for both.</summary>
    public void PauseVideo()
    {
        if (playing is null || _mediaPlayer!.IsPaused) PlayVideo();
        else _mediaPlayer.IsPaused = true;
    }

    public void StopVideo()
    {
        playing?.Stop();
        playing = null;
        if (_mediaPlayer is null) return;
        _mediaPlayer.IsPaused = false;
        _mediaPlayer.Node.Get<Speaker>()!.Stop();
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        _audioSource.Play();
        PlayVideo();
    }

    public override void Next() => FinishPart();
}

/// <summary>What something costs, and how that is said.</summary>
public class PriceVal
{
    public string priceDesc = "";
    public Clip? priceAudio;
    public int price;
}

/// <summary>A shop: tap what the customer wants, hear its price, and pay it with notes of one, five and ten dollars.</summary>
public class C2_L11_V7 : CardQuizPart
{
    /// <summary>One for each question.</summary>
    public PriceVal[] price_val = [];

    /// <summary>What lies on the counter, and where that is written. Beside it is the sign for a wrong sum.</summary>
    public int tmpPrice;
    public Label? showPrice;

    [NotStored] public Node? tmpTrans;
    public Clip? thankyou;

    /// <summary>What was sold as the customer wears it, one for each question.</summary>
    public Node[] bought = [];

    bool isPaid;

    int Missing => price_val[questionNum].price - tmpPrice;

    protected override bool? IsRight(Node choice) => canClick || Current is null ? base.IsRight(choice) : choice.Name switch
    {
        "pay" => Missing == 0,
        "clear" => Missing < 0,
        ['$', .. var dollars] => int.Parse(dollars) <= Missing,
        _ => null,
    };

    public override void NextQuestion()
    {
        isPaid = false;
        // There is another one.
        tmpTrans?.Child("face")?.Show();
        base.NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Child("right")?.Show();
        tmpTrans = t;
        // Now it wants to be paid.
        Player.Asking.GoOn();
        Narrate(price_val[questionNum].priceDesc, price_val[questionNum].priceAudio);
        yield return 1;
    }

    public void OnClickOneDollar() => Put(tmpPrice + 1);

    public void OnClickFiveDollar() => Put(tmpPrice + 5);

    public void OnClickTenDollar() => Put(tmpPrice + 10);

    public void OnClickClearDollar() => Put(0);

    void Put(int dollars)
    {
        tmpPrice = dollars;
        if (showPrice is not null) showPrice.Text = $"{dollars}";
    }

    public void OnClickPayDollar()
    {
        // Between two customers there is nothing to pay.
        if (isPaid || !isStart || Current is null) return;
        isPaid = Missing == 0;
        if (isPaid)
        {
            tmpTrans?.Child("right")?.Hide();
            HandOver();
            Narrate("Thank you!", thankyou);
            Run(CorrectAnswer());
        }
        else ShowWrongSign(showPrice?.Node.Parent?.Child("wrong"));
        OnClickClearDollar();
    }

    void HandOver()
    {
        tmpTrans?.Child("face")?.Hide();
        bought.ElementAtOrDefault(questionNum)?.Show();
    }
}

/// <summary>Two right cards a question. The first question is only shown.</summary>
public class C3_L01_V8 : TwoTapPart
{
    protected override int? FirstDrawn => 1;
}

/// <summary>With each right answer its node hangs a little higher.</summary>
public sealed class LiftedByBalloons : Component
{
    const float Higher = 11, Seconds = .8f;

    int balloons;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { } quiz || quiz._score / 100 is var now && now == balloons) return;
        balloons = now;
        Node.MoveTo(new Vector2(0, balloons * Higher), Seconds);
    }
}
