namespace Kestova.Camps;

/// <summary>
/// A song goes through a few letters twice, and each lights up when it is sung. Then the buttons lead from letter to letter, and at last the child touches them as it likes.
/// </summary>
public abstract class LetterSong : Part
{
    /// <summary>The letters to touch. Each has its two looks, "default" and "sel", and is called as it is written.</summary>
    public Button[] a_btns = [];

    public Clip?[] a_audios = [];

    /// <summary>When each letter is sung, counted from the beginning of a verse.</summary>
    public float[] times = [];

    /// <summary>What the subtitle says while the song lasts.</summary>
    public string[] alphabet = [];

    /// <summary>0 is the song; then comes one for each letter, and after the last one all are free.</summary>
    public int sectionNo;

    /// <summary>The letter that is sung.</summary>
    public int L_idx;

    public override int Present => L_idx;

    /// <summary>
    /// How long before its time a letter lights up in each verse; how long the last one stays; and the rests after the verses.
    /// </summary>
    protected abstract (float First, float Stays, float Pause, float Second, float End) Pace { get; }

    bool IsFree => sectionNo > a_btns.Length;

    /// <summary>The letters of the whole song with their moments; -1 is none.</summary>
    public IEnumerable<(float At, int Letter)> Lights()
    {
        var begin = 0f;
        foreach (var (ahead, stays) in new[] { (Pace.First, Pace.Stays), (Pace.Second, 1) })
        {
            for (var i = 0; i < times.Length; i++) yield return (begin + times[i] - ahead, i);
            begin += times[^1] - ahead + stays;
            yield return (begin, -1);
            begin += Pace.Pause;
        }
    }

    protected override void OnStart() => Run(PlaySong());

    Steps PlaySong()
    {
        var begin = World.Time;
        foreach (var (at, letter) in Lights())
        {
            yield return begin + at - World.Time;
            if (letter >= 0) L_idx = letter;
            Player.ShowDescText(letter < 0 ? "" : alphabet[letter]);
            Select_Alphabet(letter);
        }
        yield return Pace.End;
        Buttons(true);
    }

    /// <summary>Lights up one letter, or none.</summary>
    public void Select_Alphabet(int letter)
    {
        foreach (var (i, button) in a_btns.Index())
        {
            button.Node["default"].Active = i != letter;
            button.Node["sel"].Active = i == letter;
        }
    }

    public void OnSelBtn(int letter) => Begin(SelectBtn(letter));

    public Steps SelectBtn(int letter)
    {
        Select_Alphabet(letter);
        yield return Narrate(a_btns[letter].Node.Name, a_audios[letter]);
        Buttons(true);
    }

    public override void Next()
    {
        Buttons(false);
        if (IsFree)
        {
            FinishPart();
            return;
        }
        sectionNo++;
        Free(IsFree);
        if (IsFree) Select_Alphabet(-1);
        else OnSelBtn(sectionNo - 1);
    }

    public override void Previous()
    {
        Buttons(false);
        if (sectionNo < 2)
        {
            sectionNo = 0;
            FinishPart();
            return;
        }
        sectionNo--;
        Free(false);
        OnSelBtn(sectionNo - 1);
    }

    public override void Refresh() => Player.RepeatPart();

    void Free(bool free)
    {
        foreach (var (i, button) in a_btns.Index())
        {
            if (button.Clicked.Count == 0) button.Clicked.Add(OnSelBtn, i);
            button.Interactable = free;
        }
    }

    protected override void OnFrame()
    {
        if (IsFree && !Player.nextButtonObj!.Active) Shared.Beckon(() => a_btns[World.Random.Next(a_btns.Length)].Node);
    }

    // Its scene.

    /// <summary>
    /// Letters hang above friends who dance. Somebody sings a line, and then the letters, each on a beat; a letter alone is told with its thing.
    /// </summary>
    /// <param name="swing">How much higher and lower the letters hang.</param>
    /// <param name="lines">The first one comes before the letters, the second one between the verses, or at the end where they follow each other at once.</param>
    public Node Stage(string tune, Backdrop place, string singer, IReadOnlyList<Node> dancers, float swing, string[] lines, params IReadOnlyList<(Sprite Picture, string Line)> things)
    {
        var (melody, beats) = (Melody.Named(tune), things.Count > 4 ? 1 : 2);
        // Both verses begin with a phrase, so there are whole phrases from one to the other.
        var letters = (things.Count - 1) * beats * melody.Beat;
        var more = letters + Pace.First + Pace.Stays + Pace.Pause - Pace.Second;
        var apart = (int)MathF.Ceiling((melody.PhraseLength + melody.Lead + more) / melody.PhraseLength);
        var first = apart * melody.PhraseLength - more;
        times = [.. things.Select((_, i) => Pace.First + first + i * beats * melody.Beat)];

        var voice = dancers.First(d => d.Name == singer);
        var begin = first - melody.PhraseLength;
        void Sing(int phrase, string line) => voice.Sounds(melody.Line(singer, 'a', line), begin + phrase * melody.PhraseLength - melody.Lead);
        Sing(0, lines[0]);
        var isBetween = lines.Length > 1 && apart > 2;
        if (lines.Length > 1) Sing(isBetween ? apart : apart + 2, lines[1]);
        foreach (var verse in new[] { first, first + apart * melody.PhraseLength })
            for (var i = 0; i < things.Count; i++)
                voice.Sounds(melody.Word(singer, 'b', i * beats, alphabet[i].ToUpperInvariant()), verse + i * beats * melody.Beat - Melody.Overlap);
        // What lies between is the child's turn.
        var phrases = "ab" + new string('B', apart - (isBetween ? 2 : 1)) + (isBetween ? "ab" : lines.Length > 1 ? "ba" : "b");
        var song = new Node("song") { With = { new Speaker { Clip = melody.Music(phrases, begin), PlayOnShow = true }, new Dancing { beat = melody.Beat, from = begin }, dancers } }.Fill();

        var (step, colours) = (Math.Min(400, 1740f / things.Count), new[] { Color.Red, Color.Orange, Color.Green, Color.Blue, Color.Purple, (Color)"#FF7FA8" });
        var size = Math.Min(300, step - 40);
        a_btns = [.. things.Select((thing, i) =>
        {
            var letter = alphabet[i];
            return Group(letter, SideBySide(things.Count, step).ElementAt(i), 230 + (i % 2 == 0 ? swing : -swing), size, 330,
                new Button { Interactable = false },
                new Node("default") { With = { new Shape { Color = Color.White, Radius = 60, Shadow = 12 }, Text(letter, 230, 0, 10, size, 300, colours[i], weight: 800) } }.Fill(),
                Later(new Node("sel") { With = { new Shape { Color = colours[i].Lighter(.3f), Bottom = colours[i], Radius = 60, Shadow = 12 }, new PopUp(),
                    new HoldsUp { Who = dancers.ElementAtOrDefault(i), Thing = thing.Picture }, Text(letter, 170, 0, 75, size, 170, Color.White, weight: 800), Pic(thing.Picture, 0, -70, 165) } }.Fill())).Get<Button>()!;
        })];
        a_audios = Kit.Spoken(things.Select(t => t.Line), singer);
        return Scene(this, [place, .. a_btns.Select(b => b.Node), song]);
    }

    /// <summary>While a letter shines, its thing has the whole stage below the letters: the first page, and the next time the second one.</summary>
    public Node ActedOut(Node scene, params IReadOnlyList<(Node First, Node Then)> pages)
    {
        foreach (var (button, (first, then)) in a_btns.Zip(pages))
        {
            scene.Add(Later(first));
            scene.Add(Later(then));
            var shines = button.Node["sel"];
            shines.Remove(shines.Get<HoldsUp>()!);
            foreach (var small in shines.Children) small.Hide();
            shines.Add(Text(button.Node.Name, 230, 0, 10, button.Node.Width, 300, Color.White, weight: 800));
            shines.Add(new FirstAndThen { First = first, Then = then });
        }
        foreach (var button in a_btns)
        {
            (button.Node.Scale, button.Node.Position) = (new(.78f), button.Node.Position + new Vector2(70, 95));
            scene.Add(button.Node);
        }
        return scene;
    }
}

/// <summary>As long as its letter shines, the friend below it holds up the letter's thing.</summary>
public sealed class HoldsUp : Component
{
    public Node? Who;
    public Sprite? Thing;

    protected override void OnShown() => Hold(Thing, Pose.PointUp);

    protected override void OnHidden() => Hold(null, Pose.Cheer);

    void Hold(Sprite? thing, Pose pose)
    {
        if (Who?.Get<Actor>() is { } friend) (friend.ShowsOff, friend.Holds, friend.Pose) = (true, thing, pose);
    }
}

public class C3_L04_V5 : LetterSong
{
    public C3_L04_V5() => alphabet = ["h", "i", "j", "k"];

    protected override (float, float, float, float, float) Pace => (.5f, .8f, .8f, .4f, 1);
}

public class C3_L05_V4 : LetterSong
{
    public C3_L05_V4() => alphabet = ["l", "m", "n", "o", "p"];

    protected override (float, float, float, float, float) Pace => (.5f, .5f, 0, 3.7f, 1);

    public override void Refresh() { }
}

public class C3_L07_V4 : LetterSong
{
    public C3_L07_V4() => alphabet = ["w", "x", "y", "z"];

    protected override (float, float, float, float, float) Pace => (0, .5f, 0, 5.7f, 6);
}
