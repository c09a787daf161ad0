namespace Kestova.Lessons;

/// <summary>Small things that all lesson parts do.</summary>
public static class Shared
{
    /// <summary>Shows one of them and hides the rest.</summary>
    public static void ShowOnly(this IEnumerable<Node?> nodes, int index)
    {
        var i = 0;
        foreach (var node in nodes)
        {
            if (node is not null) node.Active = i == index;
            i++;
        }
    }

    /// <summary>The number of the question that is asked around this piece, or of the section that is told.</summary>
    public static int? Question(this Node piece) =>
        piece.Above<QuizPart>()?.questionNum ?? piece.Above<TestPart>()?.sectionNo ?? piece.Above<IntroPart>()?.sectionNo ?? piece.Above<DropGame>()?.questionNum ?? piece.Above<TalkQuizPart>()?.questionNum;

    /// <summary>Everything that the activities of a scene need and don't find there.</summary>
    public static IEnumerable<string> Lacks(this Node scene) => scene.Below<IChecked>() is null
        ? [$"\"{scene.Name}\" lacks an activity that could end it"]
        : scene.AllBelow<IChecked>().SelectMany(part => part.Lacks().Select(lack => $"{part} lacks {lack}"));

    /// <summary>Names the children that these nodes should have and don't.</summary>
    public static IEnumerable<string> Without(this IEnumerable<Node?> nodes, params string[] children) =>
        from node in nodes from child in children where node is not null && node.Child(child) is null select $"the child \"{child}\" of \"{node.Name}\"";

    /// <summary>A clip for each line, or none at all.</summary>
    public static bool Suits(this Clip?[] clips, string[] lines) => clips.Length == 0 || clips.Length == lines.Length;

    /// <summary>The whole part gets smaller and smaller behind its last picture, which stays until the next one comes.</summary>
    /// <param name="then">Ends the part, if it ends in a way of its own.</param>
    public static void ShrinkAway(this Part part, Action? then = null)
    {
        // What is on its way out isn't for touching.
        foreach (var thing in part.Node.AllBelow<Component>().Where(c => c is IClick)) thing.Enabled = false;
        part.LeavesPicture();
        part.Node.ScaleTo(0, 1).Then(then ?? part.EndPart);
    }

    /// <summary>What is seen now stays in sight until the next part comes, whatever becomes of this one.</summary>
    public static Node LeavesPicture(this Part part) =>
        part.Node.Parent!.Add(new Node("last picture") { With = { new Picture(new Sprite(World.Current.Picture(part.Node, 1))) } }.Fill());

    /// <summary>The wrong sign swells a little, shrinks back and goes.</summary>
    public static void Pulse(this Node? sign)
    {
        if (!sign.Alive()) return;
        sign.Show();
        sign.ScaleTo(1.05f, .25f).Then(() => sign.ScaleTo(1, .25f).Then(sign.Hide));
    }

    /// <summary>A sign shows for half a second, or as long as you say.</summary>
    public static void Flash(this Node? sign, Component host, float seconds = .5f)
    {
        if (!sign.Alive()) return;
        sign.Show();
        host.After(seconds, () => { if (sign.Alive()) sign.Hide(); });
    }

    /// <summary>While the child does nothing, what it is to touch next hops every three seconds. Call it in every frame.</summary>
    public static void Beckon(Func<Node?> next)
    {
        if (World.Current is { Pointer.Rested: > 6 } world && world.FrameNumber % 180 == 0 && next() is { } thing) Springy.Spring(thing, from: .85f);
    }

    /// <summary>Puts the tip of a pen, a brush or a pin, its lower left corner, at a point of the stage.</summary>
    public static void PointAt(this Node pen, Vector2 at) => pen.WorldPosition = at + pen.Size / 2;

    /// <summary>Shows how it is done: the pointer goes to a card and carries a copy of it to another place. The copy is for the caller to take away.</summary>
    public static Steps Demonstrate(this Node cursor, Node card, Node place, bool takesAway, Action<Node> copied, float comes = 1, float carries = 2)
    {
        cursor.Show();
        yield return cursor.MoveTo(card, comes);
        var copy = card.Copy(card.Parent!);
        (copy.Touchable, copy.Raised) = (false, true);
        copied(copy);
        cursor.MoveUnder(copy, keepPlace: true);
        if (takesAway) card.Hide();
        yield return copy.MoveTo(place, carries);
    }

    /// <summary>Slides or grows to its place from where the scene has put it.</summary>
    public static Tween ComeIn(this Node node, Entrance how, float seconds) => how switch
    {
        Entrance.FromSide => node.MoveLocalTo(node.LocalPosition with { X = 0 }, seconds),
        Entrance.FromAbove => node.MoveLocalTo(node.LocalPosition with { Y = 0 }, seconds),
        Entrance.Growing => node.ScaleTo(1, seconds),
        Entrance.GrowingLarge => node.ScaleTo(1.3f, seconds),
        _ => node.ScaleTo(node.Scale, 0),
    };

    /// <summary>Starts the motion of a picture that waits for its first line.</summary>
    public static void Wake(this Node? node)
    {
        if (node?.Get<Animator>() is { } animator) animator.Enabled = true;
    }

    /// <summary>Shows a picture on the child "Image" or, without one, a word on the child "text".</summary>
    public static void ShowFace(this Node? face, Sprite? sprite, string word)
    {
        if (sprite is not null && face?.Child("Image")?.Get<Picture>() is { } picture) picture.Sprite = sprite;
        if (sprite is null && face?.Child("text")?.Get<Label>() is { } label) label.Text = word;
        if (face is not null) Crafts.Fit(face);
    }

    /// <summary>Each card shows its name.</summary>
    public static void WriteNames(this IReadOnlyList<Node> nodes, IEnumerable<Card> cards)
    {
        foreach (var (node, card) in nodes.Zip(cards))
            if (node.Below<Label>() is { } label) label.Text = card._identifier;
    }

    /// <summary>Ties things on the stage to their records and lets them be tapped; those without a record stay as they are.</summary>
    public static void Equip(this IReadOnlyList<Node> nodes, IEnumerable<Card> cards, Action<CardIdentifier>? tapped = null)
    {
        foreach (var (node, card) in nodes.Zip(cards))
        {
            var identity = node.Need<CardIdentifier>();
            identity.SetInfo(card);
            if (tapped is not null) node.Need<Button>().Clicked.Add(tapped, identity);
        }
    }

    /// <summary>The same for things with moving pictures.</summary>
    public static void Equip(this IReadOnlyList<Node> nodes, IEnumerable<TapItem> items, Action<TapItemIdentifier>? tapped = null)
    {
        foreach (var (node, item) in nodes.Zip(items))
        {
            var identity = node.Need<TapItemIdentifier>();
            identity.SetInfo(item);
            if (tapped is not null) node.Need<Button>().Clicked.Add(tapped, identity);
        }
    }

    /// <summary>Makes another piece like this one and fills a part of a box with it. The corners are fractions of the box.</summary>
    public static Node CopyInto(this Node model, Node box, float left, float bottom, float right, float top)
    {
        var copy = model.Copy(box);
        (copy.AnchorMin, copy.AnchorMax, copy.Position, copy.Size) = (new(left, bottom), new(right, top), Vector2.Zero, Vector2.Zero);
        copy.Show();
        return copy;
    }

    /// <summary>Lies over the whole of its parent, as a card in its slot.</summary>
    public static void FillSlot(this Node item, Node slot)
    {
        item.MoveUnder(slot);
        item.Fill();
    }
}

public enum Entrance { None, FromSide, FromAbove, Growing, GrowingLarge }

/// <summary>Knows what its scene must hold.</summary>
public interface IChecked { IEnumerable<string> Lacks(); }

/// <summary>An activity with so many letters that nobody brings the right ones by chance: it knows which of them is wanted where.</summary>
public interface ISpelling { bool Wants(Node card, Node place); }

/// <summary>An activity in which the same thing may be wanted several times running: letters are tapped, coins are paid, somebody knocks.</summary>
public interface ILetterTaps
{
    /// <summary>Does it have its turn, perhaps for the second time running? Null is no letter at all.</summary>
    bool? Wants(Node tapped);

    bool Misses(Node tapped) => Wants(tapped) == false;
}

/// <summary>An activity whose fields want something that isn't among its words, such as the result of a sum.</summary>
public interface ICounting { IEnumerable<string> Results { get; } }

/// <summary>Keeps its node's width in proportion to its height.</summary>
public sealed class AspectFitter : Layout
{
    public float Ratio { get; set => Look(ref field, value); } = 1.7777f;

    public override void Arrange() => Node.Size = Node.Size with { X = Node.Size.X + Node.Height * Ratio - Node.Width };
}
