/*
 * Walks a page's element tree and adds nodes to a single column. Text and inline tags gather in
 * one buffer as rich text, and EndLine turns that buffer into a label whenever a block, a picture
 * or a control needs its own place. Form controls also leave a reader in the fields list. A tap on
 * a submit button runs the readers of its form and hands the result to the WebPage, which sends
 * it.
 */
using System.Text;
using System.Text.RegularExpressions;
using AngleSharp.Dom;
using static Kestova.Engine.Make;
using Node = Kestova.Engine.Node;

namespace Kestova.App;

/// <summary>Turns a page's elements into nodes, one below the other.</summary>
sealed partial class PageWriter(WebPage view, Node page)
{
    /// <summary>
    /// WebPage pads its column by 60 on either side, so a page 1560 wide leaves 1440.
    /// </summary>
    readonly float width = page.Width - 120;
    readonly StringBuilder line = new();
    /// <summary>
    /// Filled while the page is written, read when a submit button is tapped.
    /// </summary>
    readonly List<Field> fields = [];
    /// <summary>
    /// The row that the next select may join; none once another node has been placed.
    /// </summary>
    Node? wheels;

    /// <summary>A named part of a form and what it holds now; none when a choice isn't taken.</summary>
    sealed record Field(IElement Element, Func<string?> Value);

    /// <summary>
    /// Blocks end their own lines, so the last EndLine is for loose text at the end of the element.
    /// </summary>
    public void Write(IElement element)
    {
        Children(element, 34);
        EndLine(34);
    }

    /// <summary>
    /// The prefix goes in just before the first child, so a bullet shares the line with its text.
    /// </summary>
    void Children(INode element, float size, string before = "")
    {
        line.Append(before);
        foreach (var child in element.ChildNodes)
        {
            // The text is escaped because the label reads tags: a "<" of the page must not start
            // one.
            if (child is IText text) line.Append(RichText.Escape(Tidy(text.Data)));
            else if (child is IElement inner) Element(inner, size);
        }
    }

    void Element(IElement element, float size)
    {
        switch (element.LocalName)
        {
            case "script" or "style" or "head" or "template": break;
            case "p" when element.ClassName == "error":
                EndLine(size);
                Tagged(element, size, "color", "=red");
                EndLine(size);
                break;
            case "br": line.Append('\n'); break;
            case "b" or "strong": Tagged(element, size, "b"); break;
            case "i" or "em": Tagged(element, size, "i"); break;
            case "u": Tagged(element, size, "u"); break;
            case "a":
                // A quote or ">" inside the address would end the link tag early, so both are
                // percent-encoded. Without an href the link is empty.
                line.Append($"<color=#3D9BFF><link=\"{element.GetAttribute("href")?.Replace("\"", "%22").Replace(">", "%3E")}\">");
                Children(element, size);
                line.Append("</link></color>");
                break;
            // The whole label goes to Choice and its children are not walked, otherwise the box
            // and its words would appear twice. Labels without such a box fall through to the next
            // case.
            case "label" when element.QuerySelector("input[type=radio], input[type=checkbox]") is { } box: Choice(box, size, element.TextContent.Trim()); break;
            case "span" or "small" or "label": Children(element, size); break;
            case "h1": Block(element, 58); break;
            case "h2": Block(element, 46); break;
            case "h3" or "h4": Block(element, 39); break;
            case "li":
                var isNumbered = element.ParentElement?.LocalName == "ol";
                // The number is the item's place among its parent's elements: the third gets "3.
                // ".
                Block(element, size, isNumbered ? $"{element.ParentElement!.Children.ToList().IndexOf(element) + 1}. " : "•  ");
                break;
            case "hr": Add(size, Pill("line", 0, 0, width, 4, Color.Mist)); break;
            case "img": Image(element, size); break;
            case "input": Input(element, size); break;
            case "textarea": TextField(element, size, new InputField { Text = element.TextContent }); break;
            case "select": Select(element, size); break;
            case "button": Submit(element, size, element.TextContent.Trim()); break;
            default: Block(element, size); break;
        }
    }

    void Tagged(IElement element, float size, string tag, string value = "")
    {
        line.Append($"<{tag}{value}>");
        Children(element, size);
        line.Append($"</{tag}>");
    }

    /// <summary>
    /// The first EndLine keeps earlier text out of this block, the second keeps later text out.
    /// </summary>
    void Block(IElement element, float size, string before = "")
    {
        EndLine(size);
        Children(element, size, before);
        EndLine(size);
    }

    void EndLine(float size)
    {
        var text = line.ToString().Trim();
        line.Clear();
        // Tags around nothing, or mere spaces between two blocks, make no node.
        if (RichText.Plain(text).Trim() == "") return;
        var label = new Label(text, size) { Align = Align.Left, AutoSize = false, LineHeight = 1.2f };
        label.LinkClicked.Add(view.Follow);
        var hasLink = text.Contains("<link");
        // A line with a link is at least 64 high, to leave room for a finger, and gets the click
        // handler. Plain text is as high as it measures.
        Place(new Node("text") { Size = new(width, Math.Max(hasLink ? 64 : 0, label.Measure(width).Y)), With = { label, hasLink ? new TextProClick() : null } });
    }

    void Add(float size, Node node)
    {
        // Waiting text goes first, or it would end up below the node.
        EndLine(size);
        Place(node);
    }

    void Place(Node node)
    {
        // Anything placed ends the row of wheels. Select therefore sets the field again after
        // placing a new row.
        wheels = null;
        page.Add(node);
    }

    // Line breaks of the source are spaces, but Chinese writes none.
    static string Tidy(string text) => Spaces().Replace(Breaks().Replace(text, "$1$2"), " ");

    /// <summary>
    /// Joins two characters from U+2E80 to U+FFEF across a line break: "学习", a break and "方法"
    /// become "学习方法". Latin words keep a space, which the second pattern makes of any run of white
    /// space.
    /// </summary>
    [GeneratedRegex(@"([\u2e80-\uffef])\s*\n\s*([\u2e80-\uffef])")]
    private static partial Regex Breaks();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();

    void Image(IElement element, float size)
    {
        var picture = new Picture();
        // "240" gives 240, while a missing height or one like "50%" gives 320.
        var height = float.TryParse(element.GetAttribute("height"), out var given) ? given : 320;
        var node = new Node("img") { Size = new(width, height), With = { picture } };
        // The node takes its full height before the picture is fetched, so the page doesn't jump
        // when it arrives.
        Add(size, node);
        view.Fetch(element.GetAttribute("src") ?? "", node, sprite => picture.Sprite = sprite);
    }

    // Forms.

    void Input(IElement element, float size)
    {
        var value = element.GetAttribute("value") ?? "";
        switch (element.GetAttribute("type")?.ToLowerInvariant())
        {
            // Nothing is drawn, but the value is sent with the form.
            case "hidden": fields.Add(new(element, () => value)); break;
            case "submit" or "button": Submit(element, size, value); break;
            case "radio" or "checkbox": Choice(element, size, value); break;
            case "password": TextField(element, size, new InputField { Password = true, Text = value }); break;
            case "tel" or "number": TextField(element, size, new InputField { DigitsOnly = true, Text = value }); break;
            default: TextField(element, size, new InputField { Text = value }); break;
        }
    }

    void TextField(IElement element, float size, InputField input)
    {
        if (int.TryParse(element.GetAttribute("maxlength"), out var limit)) input.Limit = limit;
        Add(size, Ui.Field(input, element.GetAttribute("name") ?? "", element.GetAttribute("placeholder") ?? "", 0, 0, width));
        // The reader looks at the input when it is called, so it gives what stands there at the
        // tap.
        fields.Add(new(element, () => input.Text.Trim()));
    }

    // The choices of one name stand side by side, and one of them is taken.
    void Choice(IElement element, float size, string words)
    {
        var (name, value) = (element.GetAttribute("name") ?? "", element.GetAttribute("value") ?? "on");
        // Counts the radios of this name in the form. Outside a form it is 0, and the box then
        // works like a checkbox, which also avoids dividing by 0 below.
        var alike = element.Closest("form")?.QuerySelectorAll("input[type=radio]").Count(i => i.GetAttribute("name") == name) ?? 0;
        var isRadio = element.GetAttribute("type") == "radio" && alike > 0;
        // A radio joins the row only if that row is the last thing on the page.
        var row = isRadio && page.Children.LastOrDefault() is { } last && last.Name == name ? last : null;
        if (row is null) Add(size, row = Group(name, 0, 0, width, 100, new Row()));
        var toggle = new Toggle { Group = isRadio ? row : null };
        // Three radios on 1440 share 1400 after two gaps of 20, about 467 each.
        var each = isRadio ? (width - 20 * (alike - 1)) / alike : width;
        // The words can be tapped as well as the box.
        var choice = row.Add(Pill($"{name} {value}", 0, 0, each, 96, Color.Mist, new Button(),
            Ui.Tick(toggle, "tick", -each / 2 + 60, 0, 52), Text(words, 38, 40, 0, each - 160, align: Align.Left)));
        // A tap on a taken radio leaves it taken, but a checkbox flips.
        choice.Get<Button>()!.Clicked.Add(() => toggle.IsOn = isRadio || !toggle.IsOn);
        toggle.IsOn = element.HasAttribute("checked");
        // None means not taken, and Submit then leaves the field out.
        fields.Add(new(element, () => toggle.IsOn ? value : null));
    }

    // Several in a row, such as a year and a month, stand side by side.
    void Select(IElement element, float size)
    {
        // Text between two selects is placed here, which clears the row, so the second select
        // starts a new one.
        EndLine(size);
        var options = element.QuerySelectorAll("option").ToArray();
        var wheel = new PageSnapVertical { Write = i => RichText.Escape(options[i].TextContent.Trim()) };
        var row = wheels ?? Group("wheels", 0, 0, width, 252, new Row());
        if (wheels is null) Place(row);
        row.Add(wheel.Build(element.GetAttribute("name") ?? "", 0, 0, (width - 20) / 2));
        wheels = row;
        wheel.SetData(0, options.Length);
        // FindIndex gives -1 when no option is marked, and Max turns that into the first.
        wheel.SetSelectedValue(Math.Max(0, Array.FindIndex(options, o => o.HasAttribute("selected"))));
        // An option without a value attribute sends its words. A select without options sends
        // nothing.
        fields.Add(new(element, () => options.Length == 0 ? null : options[wheel.GetSelectedValue()] is var o && o.HasAttribute("value") ? o.GetAttribute("value") : o.TextContent.Trim()));
    }

    void Submit(IElement element, float size, string label) =>
        Add(size, TextButton(element.GetAttribute("name") ?? "submit", label, 0, 0, Math.Min(640, width), 116, Color.Orange, () =>
        {
            if (element.Closest("form") is not { } form) return;
            var filled = new WebForm();
            // A page can hold several forms, and just the fields of the button's own form count.
            foreach (var (field, value) in fields.Where(f => f.Element.Closest("form") == form))
            {
                if (value() is not { } text) continue;
                // The first required field left empty stops the sending, and its placeholder tells
                // what is missing.
                if (text == "" && field.HasAttribute("required"))
                {
                    UIManager.Instance.ShowToast(field.GetAttribute("placeholder") ?? "请填写完整");
                    return;
                }
                filled.Add(field.GetAttribute("name") ?? "", text);
            }
            // A named button adds itself, so the service can tell which one was tapped.
            if (element.GetAttribute("name") is { Length: > 0 } name) filled.Add(name, element.GetAttribute("value") ?? "");
            view.Submit(form, filled);
        }));
}
