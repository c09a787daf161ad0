/*
 * Drives one InputField as a user would, with typed text, keys, pastes, drags and composed text
 * sent to the World, and then checks its text, its changes, the caret or the clipboard. The
 * constructor puts the field into a box of 600 by 80, records what Changed tells and taps the box,
 * so a test begins with an empty field that has the focus. Without that tap the typed text would
 * have nowhere to go. Some tests also draw a picture and then expect that the stage has no
 * complaints.
 */
namespace Kestova.Tests.Engine;

public class InputFieldTests
{
    readonly Stage stage = new();
    readonly InputField field = new();
    readonly List<string> changes = [];

    public InputFieldTests()
    {
        stage.Add(new Node("field") { Size = new(600, 80), With = { field } });
        field.Changed.Add(changes.Add);
        stage.Tap("field");
    }

    World World => stage.World;

    [Fact]
    public void Typing_replaces_what_is_selected_and_the_clipboard_brings_it_back()
    {
        World.TypeText("I like cats");
        for (var i = 0; i < "cats".Length; i++) World.KeyDown(Key.Left, shift: true);
        World.KeyDown(Key.X, control: true);
        World.TypeText("dogs and ");
        World.KeyDown(Key.V, control: true);
        Assert.Equal("I like dogs and cats", field.Text);
        World.KeyDown(Key.A, control: true);
        World.KeyDown(Key.Backspace);
        // Typed text counts as one change however long it is, and moving the caret or selecting
        // counts as none.
        Assert.Equal(["I like cats", "I like ", "I like dogs and ", "I like dogs and cats", ""], changes);
    }

    [Fact]
    public void A_finger_selects_by_pulling()
    {
        World.TypeText("apple");
        // Places in the node count from its middle, so the pull goes from 2 inside the left edge
        // to 10 inside the right one and takes in the whole word.
        stage.Drag(field.Node.FromHere(new(-298, 0)), field.Node.FromHere(new(290, 0)));
        World.TypeText("pear");
        Assert.Equal("pear", field.Text);
    }

    /// <summary>
    /// The emoji takes two chars: "abc" and it would make five, so it is dropped whole. With digits
    /// only, wide zeros become plain ones and the rest is filtered out before the limit counts, so
    /// 138, 00, 13 and 8000 fill the eleven places and 99 falls off. A limit of 0 means none, and a
    /// field of one line turns a line break into a space.
    /// </summary>
    [Theory]
    [InlineData(4, false, "hello", "hell")]
    [InlineData(4, false, "abc😀", "abc")]
    [InlineData(11, true, " 138-００13 8000x99", "13800138000")]
    [InlineData(0, false, "one\ntwo", "one two")]
    public void It_takes_only_what_it_may_hold(int limit, bool digits, string pasted, string kept)
    {
        (field.Limit, field.DigitsOnly) = (limit, digits);
        World.Desk.Clipboard = pasted;
        World.KeyDown(Key.V, control: true);
        Assert.Equal(kept, field.Text);
        // A rare character of a name takes two places: it comes whole or not at all.
        World.KeyDown(Key.Backspace);
        World.TypeText("𠮷");
        // After the Backspace "hel" has one place left and takes nothing, while "ab" has two and
        // takes the whole character. The text may end in the second half of a pair, but not in a
        // first half alone.
        Assert.False(char.IsHighSurrogate(field.Text[^1]));
        Assert.True(limit == 0 || field.Text.Length <= limit);
    }

    [Fact]
    public void A_short_word_after_a_long_one_is_seen_from_its_beginning()
    {
        World.TypeText(new string('w', 60));
        // Drawing the long text makes the field scroll to its end. If that scroll stayed, the
        // caret after "cat" would not be found 40 to 100 from the left edge, which lies at -300.
        World.Picture().Dispose();
        World.KeyDown(Key.A, control: true);
        World.TypeText("cat");
        World.Picture().Dispose();
        Assert.InRange(field.Node.FromWorld(field.CaretPlace).X, -260, -200);
    }

    [Fact]
    public void Lines_from_any_system_can_be_pasted_and_drawn()
    {
        field.ManyLines = true;
        World.Desk.Clipboard = "你好\r\n老师\r";
        World.KeyDown(Key.V, control: true);
        World.Picture().Dispose();
        // Both "\r\n" and a lone "\r" become a single "\n".
        Assert.Equal("你好\n老师\n", field.Text);
        Assert.Empty(stage.Complaints);
        // The box holds one line, so a tap finds the last one, which is still empty.
        stage.Tap("field");
        World.TypeText("!");
        Assert.Equal("你好\n老师\n!", field.Text);
    }

    [Fact]
    public void The_caret_goes_round_a_whole_emoji()
    {
        World.TypeText("👨‍👩‍👧爱");
        // One step passes the last character, the next the whole family, which is three emoji tied
        // by joiners, eight chars in all. Delete must take those eight at once, or torn pieces
        // would stay behind.
        World.KeyDown(Key.Left);
        World.KeyDown(Key.Left);
        World.Picture().Dispose();
        World.TypeText("我");
        World.KeyDown(Key.Delete);
        Assert.Equal("我爱", field.Text);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void A_password_never_reaches_the_clipboard()
    {
        field.Password = true;
        World.TypeText("rabbit");
        World.KeyDown(Key.A, control: true);
        World.KeyDown(Key.C, control: true);
        World.KeyDown(Key.X, control: true);
        // Cutting is refused as a whole: it neither fills the clipboard nor removes the text.
        Assert.Equal(("", "rabbit"), (World.Desk.Clipboard, field.Text));
    }

    [Fact]
    public void What_an_input_method_composes_counts_once_it_is_chosen()
    {
        World.Compose("ping");
        // While something is being composed, Backspace and Enter are not the field's business.
        // After the choice, Backspace takes a character again.
        World.KeyDown(Key.Backspace);
        World.KeyDown(Key.Enter);
        World.Picture().Dispose();
        Assert.Empty(changes);
        World.TypeText("苹果");
        World.KeyDown(Key.Backspace);
        Assert.Equal(["苹果", "苹"], changes);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void Enter_submits_tab_goes_on_and_a_tap_beside_it_ends_typing()
    {
        var submitted = "";
        field.Submitted.Add(text => submitted = text);
        var second = stage.Add(new Node("second") { Position = new(0, -200), Size = new(600, 80), With = { new InputField { Text = "old" } } }).Get<InputField>()!;
        World.TypeText("Tom");
        World.KeyDown(Key.Enter);
        World.KeyDown(Key.Tab);
        World.TypeText("new");
        // "new" replaces "old" instead of joining it, so Tab selects the text of the field it goes
        // to.
        Assert.Equal(("Tom", "new"), (submitted, second.Text));
        stage.Tap(new Vector2(5, 5));
        World.TypeText("lost");
        Assert.Equal(("Tom", "new", false), (field.Text, second.Text, second.HasFocus));
    }
}
