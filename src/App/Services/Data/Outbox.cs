using Kestova.Model;

namespace Kestova.App;

/// <summary>
/// What children have done and the service has not confirmed. It lies in the settings, so that neither a lost connection nor a crash
/// loses it, and goes out again with the next save and at the next sign-in.
/// </summary>
sealed class Outbox(Settings settings, Outbox.Post post)
{
    /// <summary>Sends one letter and says what became of it: confirmed, refused, or not even heard.</summary>
    public delegate void Post(Letter letter, Action<bool, bool, string> answered);

    /// <param name="Child">Who did it.</param>
    /// <param name="Topic">A newer letter of the same child and topic takes the place of an older one.</param>
    public sealed record Letter(string Child, string Topic, string Name, string Fields)
    {
        /// <summary>Another version of the app may have written it.</summary>
        public bool IsReadable => Child is not null && Topic is not null && Name is not null && Wire.TryRead<Dictionary<string, string>>(Fields ?? "") is not null;

        public WebForm ToForm(string activeDevId)
        {
            var form = new WebForm(Child, activeDevId);
            foreach (var (name, value) in Wire.Read<Dictionary<string, string>>(Fields)!) form.Add(name, value);
            // A service that knows the letter already counts it once.
            form.Add("letter", Topic);
            return form;
        }
    }

    const string Key = "Unsent";

    readonly List<Letter> letters = [.. (Wire.TryRead<List<Letter?>>(settings.Text(Key)) ?? []).OfType<Letter>().Where(l => l.IsReadable)];
    readonly List<Action<string>> waiting = [];
    bool isBusy;

    void Save() => settings.Set(Key, Wire.Write(letters));

    /// <summary>Keeps a letter. When this returns it is safe on this machine.</summary>
    public Letter Put(string child, string name, WebForm fields, string? topic = null)
    {
        topic ??= Guid.NewGuid().ToString("N");
        var letter = new Letter(child, topic, name, Wire.Write(fields.ToDictionary()));
        letters.RemoveAll(l => l.Child == child && l.Topic == topic);
        letters.Add(letter);
        Save();
        return letter;
    }

    public bool Holds(Letter letter) => letters.Contains(letter);

    /// <summary>Sends what lies here of these children, oldest first, and then tells the last thing that the service said.</summary>
    public void Send(Func<string, bool> isOurs, Action<string>? done = null)
    {
        if (done is not null) waiting.Add(done);
        if (isBusy) return;
        isBusy = true;
        Next(isOurs, [], "");
    }

    void Next(Func<string, bool> isOurs, HashSet<Letter> tried, string message)
    {
        if (letters.Find(l => isOurs(l.Child) && !tried.Contains(l)) is not { } letter)
        {
            End(message);
            return;
        }
        tried.Add(letter);
        post(letter, (success, wasHeard, said) =>
        {
            if (success && letters.Remove(letter)) Save();
            // A refused letter waits for another day and doesn't hold up the others; without a connection none can go.
            if (wasHeard) Next(isOurs, tried, success ? message : said);
            else End(said);
        });
    }

    void End(string message)
    {
        isBusy = false;
        var told = waiting.ToArray();
        waiting.Clear();
        foreach (var done in told) done(message);
    }

    /// <summary>The children are removed, and with them whatever was still to be said of them.</summary>
    public void Forget(Func<string, bool> isOurs)
    {
        if (letters.RemoveAll(l => isOurs(l.Child)) > 0) Save();
    }
}
