namespace Kestova.Camps;

/// <summary>Small animals bob up and down, and a net takes away the one that is named when it is tapped.</summary>
public abstract class NetGame : Part
{
    public Clip? _rightAudio, _wrongAudio;
    public CatchItem[] items = [];

    /// <summary>What is named now.</summary>
    public int catchIndex;

    public override int Present => catchIndex;

    /// <summary>Nets bring them here, where each has a child of its own.</summary>
    public Node? shelter;

    bool isCaught;

    public override IEnumerable<string> Lacks() => items.Select(i => i._item).OfType<Node>().Without("net");

    protected override void OnStart() => Begin(SetCatchItem(catchIndex));

    public virtual Steps SetCatchItem(int index)
    {
        isCaught = false;
        if (index >= items.Length)
        {
            FinishPart();
            yield break;
        }
        catchIndex = index;
        yield return Narrate(items[index]._text ?? "", items[index]._audio);
        // An opening names nobody.
        if (index == 0 && items[0]._item is null) Begin(SetCatchItem(1));
    }

    // While a net is on its way, nobody else is caught.
    public virtual void OnTappedItem(Node item)
    {
        if (isCaught) return;
        if (items.ElementAtOrDefault(catchIndex)?._item == item) Begin(ClickedRight(item));
        else Run(ClickedWrong(item));
    }

    public virtual Steps ClickedRight(Node item)
    {
        isCaught = true;
        item["net"].Show();
        if (shelter is not null) item.MoveWorldTo(shelter.WorldPosition, 1).Ease(Ease.InOut);
        yield return Narrate(null, _rightAudio);
        if (shelter is not null) yield return .4f;
        item.Hide();
        shelter?.Child(catchIndex)?.Show();
        Begin(SetCatchItem(catchIndex + 1));
    }

    public virtual Steps ClickedWrong(Node item)
    {
        item.Child("wrong")?.Show();
        yield return Narrate(null, _wrongAudio);
        item.Child("wrong")?.Hide();
    }
}

/// <summary>Its child "image" rises and sinks, at a pace of its own.</summary>
public sealed class MovingInsect : Component
{
    const float Fastest = 60, Longest = 3;

    [NotStored] public Node? itemTransform;

    /// <summary>In a second; up is positive.</summary>
    [NotStored] public float _speed;

    /// <summary>So long it goes one way, and how long it has done so.</summary>
    [NotStored] public float _time, timeValue;

    protected override void OnStart()
    {
        itemTransform = Node["image"];
        (_speed, _time) = (World.Random.NextSingle() * Fastest, World.Random.NextSingle() * Longest);
    }

    protected override void OnFrame()
    {
        var tick = (float)World.Tick;
        timeValue += _speed < 0 ? -tick : tick;
        itemTransform!.Position += new Vector2(0, _speed * tick);
        if (timeValue < 0 && _speed < 0 || timeValue > _time && _speed > 0) _speed = -_speed;
    }
}

static class NetGames
{
    /// <summary>Somebody small to catch, perhaps with a thing of its own.</summary>
    public static Node Small(NetGame part, Sprite picture, Vector2 at, Sprite? with = null, bool sitsStill = false) => Group(picture.Name, at.X, at.Y, 230, 230,
        new Shape { Color = Color.Clear },
        Group("image", 0, 0, 230, 230, Pic(picture, 0, 0, 225), with is null ? null : Pic(with, 80, -75, 120)),
        Later("net", Pic("net", 0, 20, 270)),
        WrongSign(140),
        sitsStill ? null : new MovingInsect()).Calls(part.OnTappedItem);
}
