/*
 * Moves the keyboard focus with Tab and lets keys work controls that take no text. KeyDown calls
 * GoOn, which gathers the reachable nodes, has InOrder sort them and sets Focus to the next one. A
 * text field takes Focus itself; another control gets a KeyRing, which turns keys into clicks or
 * scrolling and goes when Focus does.
 */
using SkiaSharp;

namespace Kestova.Engine;

// Tab goes from control to control, for whoever has no mouse at hand.
public sealed partial class World
{
    void GoOn(bool back)
    {
        var controls = InOrder(Root.Tree().Where(IsInReach));
        if (controls.Count == 0) return;
        // Is -1 when nothing in the list has the focus: forward then starts at 0, back at the last
        // one.
        var here = controls.IndexOf((Focus as Component)?.Node!);
        var next = controls[(back ? Math.Max(here, 0) + controls.Count - 1 : here + 1) % controls.Count];
        if (next.Get<InputField>() is { } field)
        {
            Focus = field;
            field.Select(0, field.Text.Length);
        }
        else Focus = next.Need<KeyRing>();
    }

    /// <summary>
    /// Asides wait until a control that is no field, or the end: field A, its aside, field B,
    /// button become A, B, aside, button.
    /// </summary>
    static List<Node> InOrder(IEnumerable<Node> controls)
    {
        var (order, aside) = (new List<Node>(), new List<Node>());
        foreach (var control in controls)
        {
            if (control.Get<Toggle>() is { IsAside: true })
            {
                aside.Add(control);
                continue;
            }
            if (control.Get<InputField>() is null) Flush();
            order.Add(control);
        }
        Flush();
        return order;

        void Flush()
        {
            order.AddRange(aside);
            aside.Clear();
        }
    }

    // What a finger can't touch now the keys can't reach either.
    bool IsInReach(Node node) =>
        node.Shown && node.Components.Any(c => c is InputField { Interactable: true } or Button { Interactable: true } or Toggle { Interactable: true } or (IClick and IScroll))
        && (Handler<IClick>(Touched(node.Middle)) as Component)?.Node == node;

    /// <summary>Lies around the control that has the keys. They do there what a finger or a wheel does.</summary>
    sealed class KeyRing : Visual, ITyping, IFocus
    {
        const float Wide = 6;

        public KeyRing() => (Color, Touchable) = (Color.Blue, false);

        public void OnFocus(bool has)
        {
            if (!has) Node.Remove(this);
        }

        /// <summary>
        /// Otherwise the ring would still lie there when the node is shown again.
        /// </summary>
        protected override void OnHidden() => Node.Remove(this);

        public void OnKey(Key key, bool shift, bool control)
        {
            var isWheel = Node.Get<IScroll>() is not null;
            // Where the node scrolls, Enter and Space do nothing and only Up and Down count.
            if (key is Key.Enter or Key.Space && !isWheel) Tell<IClick>(Node, c => c.OnClick(World.Pointer));
            else if (key is Key.Up or Key.Down && isWheel) Tell<IScroll>(Node, s => s.OnScroll(World.Pointer, new(0, key == Key.Up ? 1 : -1)));
        }

        public void OnText(string text) { }

        public void OnComposing(string text) { }

        protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Wide };
            // At most half the shorter side: 20 for a box of 100 by 40.
            var radius = Math.Min(Node.Get<Shape>()?.Radius ?? 0, Math.Min(box.Width, box.Height) / 2);
            // The white one keeps it apart from a blue button.
            foreach (var (color, away) in new[] { (Color.White, 0), (Color, Wide) })
            {
                paint.Color = color.Fade(opacity);
                // Strokes lie centred on their path, so white covers -3 to 3 around the edge and
                // blue 3 to 9, without a gap.
                canvas.DrawRoundRect(SKRect.Inflate(box, away, away), radius + away, radius + away, paint);
            }
        }
    }
}
