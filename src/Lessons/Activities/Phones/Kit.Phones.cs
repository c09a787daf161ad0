using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>Somebody who can be called: a friend's name or any head, the number ("555-1234" or a short one, "999"), the question that asks for the call, and what they say.</summary>
/// <param name="Trouble">A picture of what has happened, for calls that are judged when the whole number is dialled.</param>
/// <param name="Misdialled">What they say when somebody else should have been called.</param>
public sealed record Contact(string Who, string Number, string Question, string Reply, Sprite? Trouble = null, string Misdialled = "");

// Telephones.
public static partial class Kit
{
    /// <summary>A telephone to dial on: its keys are called "key 0" to "key 9", "key *" and "key #", and its "display" shows the number. <see cref="KeysOf"/> puts the keys into order.</summary>
    public static Node Phone(float x = 0, float y = 50) => Panel("phone", x, y, 580, 760, "#5B6CB8",
    [
        Panel("screen", 0, 302, 500, 108, "#E8FFF1").Flat(30),
        Named("display", Text("", 68, 0, 302, 480, 100, weight: 800)),
        .. "123456789*0#".Select((key, i) =>
        {
            const float width = 158, height = 126;
            var node = Group($"key {key}", (i % 3 - 1) * 170, 170 - i / 3 * 138, width, height,
                new Shape { Color = char.IsDigit(key) ? Color.White : Color.Yellow.Lighter(.4f), Radius = 40, Lip = 10 }, new Button(), Text($"{key}", 74, 0, 5, width, height, weight: 800));
            node.Add(Later(Group("right", 0, 0, width, height, new Shape { Color = Color.Green.Fade(.35f), Radius = 40, Touchable = false })));
            node.Add(WrongSign(height * .7f));
            return node;
        }),
    ]);

    /// <summary>The keys as every activity wants them: 0 to 9, "*", "#".</summary>
    public static Node[] KeysOf(Node phone) => [.. "0123456789*#".Select(key => phone[$"key {key}"])];

    /// <summary>Each digit has its own note.</summary>
    public static Clip?[] Tones() => [.. "D5 C4 D4 E4 G4 A4 C5 D5 E5 G5".Split(' ').Select(note => (Clip)$"tune@bell:{note}:0.2")];

    /// <summary>Who has which number.</summary>
    static Node PhoneBook(IReadOnlyList<Contact> people) => Panel("numbers", -640, 50, 560, 760, "#FFF6E0", people.Select((p, i) =>
    {
        var step = 720f / people.Count;
        var size = Math.Min(200, step - 16);
        return Group(p.Who, 0, (people.Count - 1) * step / 2 - i * step, 540, step,
            Pic(Role.Of(p.Who).Portrait, -165, 0, size), Text(p.Number, 76, 95, 0, 330, weight: 800));
    }));
}
