/*
 * Keeps a text with a caret and an anchor, edits it from keys, typed text and the pointer, and
 * draws it with RichTextKit. Typing, deleting and pasting go through Replace, which swaps the
 * selection for new text and hands the result to Text; that setter cleans, cuts, stores and
 * reports it. Text being composed stays apart in composing and is merely drawn at the caret until
 * OnText settles it. Positions are UTF-16 indexes into text, while the laid out block counts code
 * points, so ToIndex and ToRunes translate between them.
 */
using System.Globalization;
using SkiaSharp;
using Topten.RichTextKit;

namespace Kestova.Engine;

/// <summary>A field to type in: selection, clipboard, Chinese input methods, passwords and a limit.</summary>
public class InputField : Visual, IClick, IPress, IDrag, ITyping, IFocus
{
    string text = "", composing = "";
    /// <summary>
    /// The selection lies between the two, in either order; when they are equal there is none. The
    /// caret is the end that moves.
    /// </summary>
    int caret, anchor;

    // What it says was written for something else.
    bool isOld;

    // How far the text has moved so that the caret shows: to the left, or up where there are many lines.
    float scroll;

    public InputField() => Color = Color.Ink;

    /// <summary>What it says; a change made by code is reported too.</summary>
    public string Text
    {
        get => text;
        set
        {
            // Cleaned and cut before the comparison, so a value that ends up the same reports
            // nothing. It still counts as new text, which is why isOld is cleared before the
            // return.
            value = Clean(value ?? "");
            if (Limit > 0) value = Cut(value, Limit);
            isOld = false;
            if (text == value) return;
            text = value;
            // Drops the selection and pulls the caret back inside a shorter text, before listeners
            // of Changed can ask for it.
            Select(caret, caret);
            World.Touch();
            Changed.Invoke(text);
        }
    }

    public string Hint { get; set => Look(ref field, value); } = "";
    public float FontSize { get; set => Look(ref field, value); } = 44;
    public bool Password { get; set => Look(ref field, value); }
    public bool Interactable = true;
    public bool ManyLines;
    public bool DigitsOnly;

    /// <summary>The most characters it takes; 0 is no limit.</summary>
    public int Limit;

    public Signal<string> Changed { get; set; } = [];
    public Signal<string> Submitted { get; set; } = [];

    public bool HasFocus => World.Focus == this;

    /// <summary>The caret's place on the stage, for the input method's window.</summary>
    public Vector2 CaretPlace => Node.FromHere(Node.Corner + new Vector2(CaretBox(Laid(Shown), Shown, caret).Left - (ManyLines ? 0 : scroll), 0));

    string Selected => text[Math.Min(caret, anchor)..Math.Max(caret, anchor)];

    public void Select(int from, int to) => (anchor, caret) = (Whole(text, from), Whole(text, to));

    /// <summary>It looks empty, and whatever is typed next takes the place of the old text.</summary>
    public void StartOver()
    {
        // With everything selected, the next Replace removes the old text without a case of its
        // own.
        Select(0, text.Length);
        isOld = text.Length > 0;
        World.Touch();
    }

    // The last place up to this one that lies between two characters. An emoji may take a dozen places, and half of one breaks the text.
    static int Whole(string text, int at)
    {
        // With "a" and an emoji of two places, at = 2 gives 1 and at = 3 gives 3. A negative at
        // gives 0, and one past the end gives the length.
        var (place, next) = (0, 0);
        while (next <= at && place < text.Length)
        {
            place = next;
            next += StringInfo.GetNextTextElementLength(text, place);
        }
        return place;
    }

    static string Cut(string value, int most) => value[..Whole(value, most)];

    string Clean(string value)
    {
        // Digits of other scripts become plain ones, so a full-width 5 is stored as "5".
        if (DigitsOnly) value = string.Concat(value.Where(char.IsDigit).Select(char.GetNumericValue));
        return value.ReplaceLineEndings(ManyLines ? "\n" : " ");
    }

    void Replace(string with)
    {
        var (from, to) = (Math.Min(caret, anchor), Math.Max(caret, anchor));
        with = Clean(with);
        // The selection's room is free again: with a limit of 10, a text of 9 and 2 selected, 3
        // places are left. Cutting here trims the new part and not the end of the old text.
        if (Limit > 0) with = Cut(with, Math.Max(0, Limit - (text.Length - (to - from))));
        var changed = text[..from] + with + text[to..];
        // The caret must move before Text is set, since the setter fits the caret it finds to the
        // new text.
        caret = anchor = from + with.Length;
        Text = changed;
        // The setter returns early when the text is the same, but the caret may have moved all the
        // same.
        World.Touch();
    }

    public void OnText(string typed)
    {
        composing = "";
        if (Interactable) Replace(typed);
    }

    public void OnComposing(string typed)
    {
        // Old text goes as soon as composing begins, so that what is composed isn't put into the
        // middle of it.
        if (isOld && typed.Length > 0) Replace("");
        composing = typed;
        World.Touch();
    }

    public void OnFocus(bool has)
    {
        composing = "";
        // Old text keeps its full selection without the focus too, or typing later would add to it
        // instead of replacing it.
        if (!has && !isOld) anchor = caret;
    }

    public void OnKey(Key key, bool shift, bool control)
    {
        // While something is being composed, the keys are left to the input method.
        if (composing.Length > 0 || !Interactable) return;
        switch (key)
        {
            case Key.Left: Go(Step(caret, -1), shift); break;
            case Key.Right: Go(Step(caret, 1), shift); break;
            case Key.Home or Key.Up: Go(0, shift); break;
            case Key.End or Key.Down: Go(text.Length, shift); break;
            case Key.Backspace or Key.Delete:
                // Without a selection, the neighbouring character is selected first and then
                // removed. At either end Step stays where it is, and nothing goes.
                if (caret == anchor) anchor = Step(caret, key == Key.Delete ? 1 : -1);
                Replace("");
                break;
            case Key.A when control: Select(0, text.Length); World.Touch(); break;
            case Key.C or Key.X when control && !Password && caret != anchor:
                World.Desk.Clipboard = Selected;
                if (key == Key.X) Replace("");
                break;
            case Key.V when control: Replace(World.Desk.Clipboard); break;
            case Key.Enter when ManyLines: Replace("\n"); break;
            case Key.Enter: Submitted.Invoke(text); break;
        }
    }

    /// <summary>
    /// Steps over whole characters: one place back lands inside the previous one, and Whole takes
    /// it to its beginning.
    /// </summary>
    int Step(int from, int by) => by < 0 ? Whole(text, from - 1) : from + StringInfo.GetNextTextElementLength(text, from);

    void Go(int to, bool select)
    {
        // Old text looks empty, so the caret has nowhere to go, and moving it would undo the
        // selection made by StartOver.
        if (isOld) return;
        caret = to;
        if (!select) anchor = to;
        World.Touch();
    }

    public void OnPress(Pointer pointer)
    {
        if (!Interactable) return;
        World.Focus = this;
        Go(At(pointer), false);
    }

    public void OnClick(Pointer pointer) { }

    public void OnDragBegin(Pointer pointer) { }

    public void OnDrag(Pointer pointer) => Go(At(pointer), true);

    public void OnDragEnd(Pointer pointer) { }

    int At(Pointer pointer)
    {
        var point = Node.FromWorld(pointer.Position) - Node.Corner;
        // The node counts from below and the block from above, hence the flip. With one line the
        // height of the touch doesn't matter, so a fixed 1 hits that line.
        var hit = ManyLines ? Laid(Shown).HitTest(point.X, Node.Height - point.Y + scroll) : Laid(Shown).HitTest(point.X + scroll, 1);
        return Whole(text, ToIndex(Math.Max(0, hit.ClosestCodePointIndex)));
    }

    /// <summary>
    /// One dot for each UTF-16 place, so the caret's index fits the dots as well as the text.
    /// </summary>
    string Shown => Password ? new string('●', text.Length) : text;

    /// <summary>
    /// In "a", an emoji of two places and "b", 2 code points give index 3.
    /// </summary>
    int ToIndex(int runes)
    {
        var index = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            if (runes-- <= 0) break;
            index += rune.Utf16SequenceLength;
        }
        return index;
    }

    static int ToRunes(string text, int index) => text[..index].EnumerateRunes().Count();

    static SKRect CaretBox(TextBlock laid, string text, int index) => laid.GetCaretInfo(new CaretPosition(ToRunes(text, index))).CaretRectangle;

    TextBlock Laid(string shown, Color? color = null)
    {
        var block = new TextBlock { FontMapper = Fonts.All, MaxWidth = ManyLines ? Node.Width : null };
        // The caret also stands in a line that is still empty.
        block.AddText(shown is [] or [.., '\n'] ? shown + " " : shown, new Style { FontSize = FontSize, FontWeight = 600, TextColor = color ?? Color });
        block.Layout();
        return block;
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var focus = HasFocus;
        var shown = isOld ? "" : focus && composing.Length > 0 ? Shown.Insert(caret, composing) : Shown;
        var hint = shown.Length == 0;
        var laid = Laid(hint ? Hint : shown, (hint ? Color.SoftInk.Lighter(.25f) : Color).Fade(opacity));
        // While composing, the caret is drawn behind the composed text; with the hint showing, at
        // its start.
        var end = CaretBox(laid, shown, hint ? 0 : caret + (focus ? composing.Length : 0));
        // Scrolling further than near hides the caret's beginning, and less than far hides its
        // end. In a box 200 wide with the caret at 300, they are 300 and 104, so a scroll of 0
        // becomes 104 and one of 150 stays.
        var (near, far) = ManyLines ? (end.Top, end.Bottom - box.Height) : (end.Left, end.Left + 4 - box.Width);
        // A shorter text that takes its place begins at the edge again.
        var most = Math.Max(far, ManyLines ? laid.MeasuredHeight - box.Height : laid.MeasuredWidth + 4 - box.Width);
        scroll = focus ? Math.Clamp(Math.Min(near, Math.Max(scroll, far)), 0, Math.Max(0, most)) : 0;
        var at = ManyLines ? new SKPoint(box.Left, box.Top - scroll) : new SKPoint(box.Left - scroll, box.MidY - laid.MeasuredHeight / 2);
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(box, 4, 0));
        var options = Label.Crisp;
        if (focus && caret != anchor && !isOld)
        {
            // Label.Crisp is shared, so the selection goes into a clone.
            options = options.Clone();
            options.Selection = new TextRange(ToRunes(shown, Math.Min(caret, anchor)), ToRunes(shown, Math.Max(caret, anchor)));
            options.SelectionColor = Color.Sky.Fade(.5f);
        }
        laid.Paint(canvas, at, options);
        if (focus && Interactable)
        {
            using var paint = new SKPaint { Color = Color.Blue.Fade(opacity) };
            canvas.DrawRect(SKRect.Create(at.X + end.Left, at.Y + end.Top, 4, end.Height), paint);
        }
        canvas.Restore();
    }
}
