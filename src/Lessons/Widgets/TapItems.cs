namespace Kestova.Lessons;

/// <summary>Ties something to tap to its record: what it answers, and what is said when it is tapped.</summary>
public sealed class TapItemIdentifier : Component
{
    public Sprite?[] _sprites = [];
    public string _identifier = "";
    public float _interval;
    public Clip? _wrong_clip, _right_clip;
    public string? _wrong_str, _right_str;

    /// <summary>Takes the values over and shows the word on the child "text", or the pictures on the child "Image".</summary>
    public void SetInfo(Sprite?[] sprites, string identifier, float interval, Clip? wrong, Clip? right, string? wrongText, string? rightText)
    {
        (_sprites, _identifier, _interval, _wrong_clip, _right_clip, _wrong_str, _right_str) = (sprites, identifier, interval, wrong, right, wrongText, rightText);
        if (Node.Get<TapItemAnim>() is { } earlier) Node.Remove(earlier);
        if (sprites.Length < 2) Node.ShowFace(sprites.FirstOrDefault(), identifier);
        else if (Node.Child("Image")?.Get<Picture>() is { } image) Node.Add(new TapItemAnim()).PlayAnim(image, sprites, interval);
    }

    public void SetInfo(TapItem item) =>
        SetInfo(item.sprites, item._identifier, item.itemInterval, item.wrong_clip, item.right_clip, item.wrong_answer, item.right_answer);
}

/// <summary>Keeps the pictures of a tap item moving.</summary>
public sealed class TapItemAnim : Effect
{
    (Picture, Sprite?[], float)? played;

    public void PlayAnim(Picture image, Sprite?[] sprites, float interval)
    {
        played = (image, sprites, interval);
        Run(AnimSprite(image, sprites, interval));
    }

    // An item may get its pictures while it is still hidden.
    protected override void OnShown()
    {
        if (played is var (image, sprites, interval)) PlayAnim(image, sprites, interval);
    }

    public Steps AnimSprite(Picture image, Sprite?[] sprites, float interval) => Only(Flip(image, sprites, interval));

    static Steps Flip(Picture image, Sprite?[] sprites, float interval)
    {
        for (var i = 0; ; i = (i + 1) % sprites.Length)
        {
            yield return interval;
            image.Sprite = sprites[i];
        }
    }
}
