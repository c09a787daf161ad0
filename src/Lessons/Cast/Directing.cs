using System.Globalization;

namespace Kestova.Lessons;

/// <summary>
/// A line of a talk: who says it and how, what is said, and what else happens meanwhile. A few words say it all:
/// <c>("rabbit worried pulls", "I can't pull it out!", "🥕, bear surprised")</c>.
/// </summary>
public readonly record struct Said(string Who, string Line, string Happens = "")
{
    public static implicit operator Said((string Who, string Line) said) => new(said.Who, said.Line);
    public static implicit operator Said((string Who, string Line, string Happens) said) => new(said.Who, said.Line, said.Happens);
    public static implicit operator Said((string Who, string Line, Sprite? About) said) => new(said.Who, said.Line, said.About?.Name ?? "");
}

/// <summary>Turns the words behind the lines of a talk into directions for everybody, moment by moment.</summary>
sealed class Directing
{
    const float Outside = 1250, Beside = 250;

    // Nobody gets up from these until told so.
    static readonly HashSet<Pose> lasting =
        [Pose.Sit, Pose.SitOnTheGround, Pose.Lie, Pose.Kneel, Pose.SleepInBed, Pose.Swim, Pose.Row, Pose.RideABike, Pose.RideAHorse, Pose.Drive, Pose.Carry, Pose.Hold];

    static readonly Dictionary<string, Pose> poses = Enum.GetValues<Pose>()
        .SelectMany(pose => Forms($"{pose}".ToLowerInvariant()).Select(word => (word, pose))).ToDictionary(p => p.word, p => p.pose);

    static readonly Dictionary<string, Feeling> feelings = Enum.GetValues<Feeling>().Where(f => f != Feeling.None).ToDictionary(f => $"{f}".ToLowerInvariant());

    // "dig" and "digs", "carry" and "carries".
    static IEnumerable<string> Forms(string verb) => verb.EndsWith('y') && !verb.EndsWith("ay", StringComparison.Ordinal) ? [verb, verb[..^1] + "ies"]
        : verb.EndsWith("ch", StringComparison.Ordinal) || verb.EndsWith("sh", StringComparison.Ordinal) ? [verb, verb + "es"] : [verb, verb + "s"];

    sealed class Player
    {
        public required string Name;
        public required float Home;
        public StageMark Now = new();
        public bool IsFriend, IsTurned;
    }

    readonly List<Player> players = [];
    readonly HashSet<string> speakers;
    readonly float gap;

    /// <param name="places">Where the friends stand who aren't sent elsewhere: the first of two, say.</param>
    public Directing(IReadOnlyList<Said> lines, Func<int, int, float> places)
    {
        speakers = [.. lines.Select(l => Words(l.Who)[0])];
        string[] friends = [.. lines.SelectMany(Clauses).Select(c => c[0]).Where(IsFriend).Distinct()];
        Friends = friends.Length;
        foreach (var (i, name) in friends.Index())
        {
            var home = places(i, Friends);
            // Who comes later isn't there yet.
            var comes = lines.SelectMany(Clauses).First(c => c[0] == name).Contains("comes");
            players.Add(new() { Name = name, Home = home, IsFriend = true, Now = new() { who = name, at = new(comes ? Side(home) * Outside : home, Kit.Ground), shown = !comes } });
        }
        // An odd number of friends has one in the middle.
        gap = Friends % 2 == 0 ? 0 : (places(Friends / 2, Friends) + places(Friends / 2 + 1, Friends)) / 2;
        Moments = [.. lines.Select(Direct)];
    }

    public int Friends { get; }

    /// <summary>How large things are: between more than two friends there is less room.</summary>
    public float Size => Friends <= 2 ? 360 : 230;

    /// <summary>Everybody's directions, line by line.</summary>
    public List<StageMark>[] Moments { get; }

    /// <summary>Where a friend stands who isn't sent elsewhere.</summary>
    public Vector2 HomeOf(string name) => new(players.Find(p => p.Name == name)!.Home, Kit.Ground);

    /// <summary>Friends first; then things, with their size.</summary>
    public IEnumerable<(string Name, bool IsFriend, StageMark First)> Players => players.Select(p => (p.Name, p.IsFriend, Moments[0].Find(c => c.who == p.Name) ?? p.Now));

    // Some pictures have names of several words: "pencil case", "harp #FFC93C".
    static string[] Words(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).ToList();
        for (var i = 0; i < words.Count; i++)
        {
            // What follows a friend's name is a deed, even if there is a picture "mei points".
            if (Role.Friends.ContainsKey(words[i])) continue;
            var length = Math.Min(4, words.Count - i);
            while (length > 1 && !(length == 2 && words[i + 1][0] == '#') && !((Sprite)string.Join(' ', words.Skip(i).Take(length))).HasColours) length--;
            var name = string.Join(' ', words.Skip(i).Take(length));
            words.RemoveRange(i, length);
            words.Insert(i, name);
        }
        return [.. words];
    }

    // A sign in the air is what the speaker feels or does.
    static readonly Dictionary<string, string> signs = new (string Words, string Signs)[]
    {
        ("yummy", "😋"), ("laughs", "😂 🙃"), ("scared", "😱"), ("tired", "😴 🥱 💤 🥵"), ("surprised", "😮 😲 👀"), ("happy", "😊 😁 😄 😎 🤩 💛 ❤️ 💚"), ("shy", "🤭 🙈"),
        ("sick", "🤢 😵‍💫 🤕"), ("cries", "😢 😭"), ("sad", "💔 🙁 👎"), ("worried", "😖 🙉"), ("think", "🤔 💭"), ("wave", "👋 ✋"), ("happy cheer", "👍 🙌🏻 💪 💯 🎉 🥳"),
        ("point", "👉 ☝️ ⬅️"), ("pointup", "👆 ⬆️"), ("listen", "👂"), ("dance", "💃"),
        ("", "❓ ❗ 💬 🗯️ 💨 ❌ ✨ 🦊 🐻 🐼 🐰 🐭 🦝 🐥 🐌 👧🏻 👵🏻"),
    }.SelectMany(s => s.Signs.Split(' ').Select(sign => (sign, s.Words))).ToDictionary(s => s.sign, s => s.Words);

    static IEnumerable<string[]> Clauses(Said line) => line.Happens.Split(',').Prepend(line.Who).Select(Words).Where(c => c.Length > 0)
        .Select(c => c.Length == 1 && signs.TryGetValue(c[0], out var words) ? [Words(line.Who)[0], .. Words(words)] : c);

    // A face can be a thing, too, as long as it says and does nothing.
    bool IsFriend(string name) => speakers.Contains(name) || Role.Friends.ContainsKey(name);

    static float Side(float x) => x < 0 ? -1 : 1;

    List<StageMark> Direct(Said line)
    {
        foreach (var player in players)
        {
            player.IsTurned = false;
            if (!player.IsFriend) continue;
            (player.Now.feeling, player.Now.meets, player.Now.isAtThing) = (Feeling.None, null, false);
            if (!lasting.Contains(player.Now.pose)) (player.Now.pose, player.Now.holds) = (Pose.Stand, null);
        }
        // Things first, since friends go to them.
        foreach (var clause in Clauses(line).OrderBy(c => IsFriend(c[0]))) Follow(clause, line);
        var speaker = players.Find(p => p.Name == Words(line.Who)[0])!;
        if (speaker.Now.pose == Pose.Stand) speaker.Now.pose = Gesture(line.Line);
        // Everybody looks at the one who speaks, and that one at somebody.
        foreach (var player in players)
            if (player is { IsFriend: true, IsTurned: false })
                player.Now.facesRight = Towards(player, player == speaker ? players.Find(p => p != speaker && p is { IsFriend: true, Now.shown: true }) : speaker);
        return [.. players.Select(p => Copy(p.Now))];
    }

    static bool Towards(Player from, Player? to) => to is null ? from.Now.at.X < 0 : to.Now.at.X > from.Now.at.X;

    static StageMark Copy(StageMark mark) => new()
    {
        who = mark.who, shown = mark.shown, at = mark.at, size = mark.size, turn = mark.turn,
        pose = mark.pose, feeling = mark.feeling, holds = mark.holds, facesRight = mark.facesRight, meets = mark.meets, isAtThing = mark.isAtThing, picture = mark.picture,
        hat = mark.hat, clothes = mark.clothes,
    };

    // Who says "I jump" does so, as far as it takes nothing but a body.
    static readonly HashSet<Pose> bodily = [Pose.Run, Pose.Jump, Pose.Dance, Pose.Clap, Pose.Sing, Pose.Laugh, Pose.Listen, Pose.Sneeze];

    static Pose Deed(string line) => line.EndsWith('?') ? Pose.Stand : line.Split(' ').SkipWhile(w => w is not ("I" or "I'm")).Skip(1).Take(2)
        .Select(word => poses.GetValueOrDefault(word.Trim('.', ',', '!').Replace("ing", "", StringComparison.Ordinal).ToLowerInvariant())).FirstOrDefault(bodily.Contains);

    // Whoever isn't told what to do speaks with a hand.
    static Pose Gesture(string line) => Deed(line) is not Pose.Stand and var deed ? deed : Gestures.For(line);

    void Follow(string[] clause, Said line)
    {
        var player = players.Find(p => p.Name == clause[0]);
        if (player is null)
        {
            // A thing that is spoken of stands where there is room between the friends.
            Sprite thing = clause[0];
            if (thing.IsMissing) throw Wrong(clause[0], line);
            player = new() { Name = clause[0], Home = 0, Now = new() { who = clause[0], picture = thing, at = new(gap, Kit.Ground + Size * .46f) } };
            // The next one takes its place.
            foreach (var other in players.Where(p => !p.IsFriend && p.Now.at == player.Now.at)) other.Now.shown = false;
            players.Add(player);
        }
        else if (!player.IsFriend && clause.Length == 1)
        {
            foreach (var other in players.Where(p => !p.IsFriend && p != player && p.Now.at == player.Now.at)) other.Now.shown = false;
            player.Now.shown = true;
        }
        var now = player.Now;
        for (var i = 1; i < clause.Length; i++)
        {
            var word = clause[i].ToLowerInvariant();
            float Number() => ++i < clause.Length && float.TryParse(clause[i], CultureInfo.InvariantCulture, out var number) ? number : throw Wrong(word, line);
            bool HasNumber() => i + 1 < clause.Length && float.TryParse(clause[i + 1], CultureInfo.InvariantCulture, out _);
            switch (word)
            {
                case "comes":
                    now.shown = true;
                    if (player.IsFriend && MathF.Abs(now.at.X) >= Outside) now.at.X = player.Home;
                    break;
                case "goes":
                    now.shown = false;
                    if (player.IsFriend) now.at.X = Side(now.at.X) * Outside;
                    break;
                case "wears" when player.IsFriend:
                    if (Enum.TryParse<Clothes>(clause[++i], ignoreCase: true, out var clothes)) now.clothes |= clothes;
                    else now.hat = clause[i];
                    break;
                case "without" when player.IsFriend:
                    if (Enum.TryParse<Clothes>(clause[++i], ignoreCase: true, out var taken)) now.clothes &= ~taken;
                    else now.hat = null;
                    break;
                case "left": (now.facesRight, player.IsTurned) = (false, true); break;
                case "right": (now.facesRight, player.IsTurned) = (true, true); break;
                case "up": now.at.Y += Number(); break;
                case "down": now.at.Y -= Number(); break;
                case "size": now.size = Number(); break;
                case "turns": now.turn = Number(); break;
                case "becomes": now.picture = clause[++i]; break;
                case "at" when HasNumber():
                    now.at.X = Number();
                    if (HasNumber()) now.at.Y = Number();
                    break;
                case "at":
                    // Beside somebody or something, and turned to it.
                    var other = players.Find(p => p.Name == clause[i + 1]) ?? throw Wrong(clause[i + 1], line);
                    i++;
                    var side = now.at.X < other.Now.at.X ? -1 : 1;
                    now.at.X = other.Now.at.X + side * Beside;
                    (now.facesRight, player.IsTurned, now.meets, now.isAtThing) = (side < 0, true, other.IsFriend ? other.Name : null, true);
                    break;
                default:
                    // Who only stands has put down what was held.
                    if (player.IsFriend && poses.TryGetValue(word, out var pose)) (now.pose, now.holds) = (pose, pose == Pose.Stand ? null : now.holds);
                    else if (player.IsFriend && feelings.TryGetValue(word, out var feeling)) now.feeling = feeling;
                    else if (player.IsFriend && !((Sprite)clause[i]).IsMissing) (now.holds, now.pose) = (clause[i], Deeds.With(clause[i], now.pose));
                    else throw Wrong(clause[i], line);
                    break;
            }
        }
    }

    static SceneException Wrong(string word, Said line) => new($"nobody knows what to do with \"{word}\" while \"{line.Line}\" is said");
}
