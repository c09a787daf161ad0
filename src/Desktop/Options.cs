/*
 * Turns the words of the command line into an Options object, which Program's Run then acts on.
 * Read goes through the words once; Take handles one option at a time and fetches the value behind
 * it where one is needed, and Number and Size check how such a value is written. When the words
 * are used up, Read refuses combinations that lack a partner. Whatever is refused becomes a
 * Trouble, which Program prints before it ends with 1. An option given twice keeps its later
 * value.
 */
using System.Globalization;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>The command line.</summary>
sealed class Options
{
    /// <summary>
    /// Nothing ties this text to the cases in Take, so a new option has to be added in both. The
    /// closing quotes set the margin: their indentation is cut from the lines, and text that starts
    /// further left doesn't compile.
    /// </summary>
    public const string Help = """
        ./play                                        opens Kestova
        ./play --part KEY                             opens one part: gallery, C1_L03_V2 ...
        ./play --part KEY --at 3.5 --picture out.png  draws that moment without a window
                   --at 30 --sound out.wav            writes what is heard up to then
        ./play --finish KEY|all|demo                  plays parts to their end and prints a line for each; KEY,KEY ... plays several
                        --playful                     presses any button first, as children do
                        --hasty                       knows the answers, does everything twice, and presses every button
                        --thoughtful                  thinks three seconds before each touch, and errs once in each question
                        --clumsy                      holds things while questions change, and touches the pictures that fill the stage
                        --careless 0.4                taps whatever there is, every so many seconds, and counts its prizes
                        --deaf                        plays closing quizzes by habits alone, such as always the one in the middle, and names those that are won so
                        --strict                      also says what could be better as a matter of taste, and counts it
                        --picture FOLDER              draws the moments that it complains about
                        --lines FOLDER                draws every line that is said, as KEY 01.png, KEY 02.png ...; with --thoughtful also each question before it is answered
                               --silent               draws the questions alone, as a child sees them who understands no word, and writes what was asked and what was right
                        --window                      lets you look on, in quick motion
        ./play --read KEY|all                         prints every line that is said or written in these parts, with who says it, and names those that no British child hears
        ./play --films                                draws the app's own films, which takes a minute and the ffmpeg program
        ./play --export FOLDER                        writes the lessons as data
                        --media                       and all that is heard and seen, for a service that runs alone (1 GB)
        ./play --ear                                  says how well a word is spoken
        ./play --hear FOLDER                          shows how well recordings named by their words are understood
        ./play --voices                               shows how quickly friends speak, how well they and three songs are understood, and how far bells keep below words; it takes two minutes
        ./play --bench                                measures speed, rest and memory
                       --part KEY|all                 shows the processor time that a frame of these parts takes, or the slowest of all, which takes minutes
        ./play --evening                              a new family's first lessons in three camps, a film and a minute of talk in quick motion; says what memory they take

          --data FOLDER     where settings and spoken lines are kept
          --size 1280x720   the window's size, or the picture's
          --microphone FILE a recording that is heard whenever somebody should speak
          --fullscreen      F11 changes it later
          --opengl          draws with OpenGL also where no graphics card is found
          --software        draws without it
        """;

    public string? Part { get; private set; }
    /// <summary>
    /// Seconds, zero or more. Program's Catch divides them by World.Tick to get the number of
    /// frames to run, so 0 catches the part just as it opens.
    /// </summary>
    public float At { get; private set; }
    /// <summary>
    /// A file with --part, but a folder with --finish. Run looks at Finish first, so a folder never
    /// reaches Catch.
    /// </summary>
    public string? Picture { get; private set; }
    public string? Sound { get; private set; }
    public string? Finish { get; private set; }
    public string? Lines { get; private set; }
    public bool IsSilent { get; private set; }
    /// <summary>
    /// The value of --read. The class already has a method named Read, and C# allows no property of
    /// the same name beside it.
    /// </summary>
    public string? Reading { get; private set; }
    /// <summary>
    /// All manners of play share this one value, so of --hasty and --clumsy in one call the later
    /// counts.
    /// </summary>
    public Temper Temper { get; private set; }
    /// <summary>
    /// Seconds between the taps of --careless, the only option that sets it; otherwise 0.
    /// </summary>
    public float Pace { get; private set; }
    public bool IsDeaf { get; private set; }
    public bool IsStrict { get; private set; }
    /// <summary>
    /// Also decides about sound: Run keeps --finish and --read silent unless this is set.
    /// </summary>
    public bool InWindow { get; private set; }
    public string? Export { get; private set; }
    public bool Media { get; private set; }
    /// <summary>
    /// Together with Part it leads Run to SlowParts, before sounds or a window are made.
    /// </summary>
    public bool Bench { get; private set; }
    public bool Evening { get; private set; }

    /// <summary>What the build calls as its last step.</summary>
    public bool Prepare { get; private set; }

    public bool Ear { get; private set; }
    public bool Voices { get; private set; }
    public string? Hear { get; private set; }
    public bool Films { get; private set; }
    public bool ShowsHelp { get; private set; }
    /// <summary>
    /// Create makes the system's folder where it is missing; without it, GetFolderPath would return
    /// an empty string there. The folder kestova inside it is only named here, not made.
    /// </summary>
    public string Data { get; private set; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "kestova");
    public string? Microphone { get; private set; }
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public bool FullScreen { get; private set; }

    /// <summary>Says whether OpenGL draws; null leaves it to the machine.</summary>
    public bool? OpenGl { get; private set; }

    /// <summary>
    /// Throws at the first word that can't be used, so a caller gets either complete options or
    /// none.
    /// </summary>
    public static Options Read(string[] words)
    {
        var options = new Options();
        // The loop and the delegate given to Take draw from the same queue, so a value is gone
        // before the loop asks again: of --at 3.5 --strict the loop itself sees only --at and
        // --strict.
        var left = new Queue<string>(words);
        while (left.TryDequeue(out var word)) options.Take(word, () => left.TryDequeue(out var value) ? value : throw new Trouble($"{word} needs a value; see --help."));
        // The combinations are checked only after the last word, so that options may come in any
        // order. Catch relies on this check and the one for --sound when it uses Part without
        // asking for null.
        if (options.Picture is not null && options.Part is null && options.Finish is null) throw new Trouble("--picture needs a --part to draw.");
        if (options.Lines is not null && options.Finish is null) throw new Trouble("--lines needs parts to --finish.");
        // Since --lines has just been found to need --finish, --silent needs it too.
        if (options.IsSilent && options.Lines is null) throw new Trouble("--silent needs --lines FOLDER.");
        if (options.Sound is not null && options.Part is null) throw new Trouble("--sound needs a --part to listen to.");
        return options;
    }

    /// <summary>
    /// Calling value removes the next word from the queue, or throws if none is left. So a case
    /// calls it exactly once if its option has a value, and not at all otherwise.
    /// </summary>
    void Take(string word, Func<string> value)
    {
        switch (word)
        {
            case "--part": Part = value(); break;
            case "--at": At = Number(value()); break;
            case "--picture": Picture = value(); break;
            case "--sound": Sound = value(); break;
            case "--finish": Finish = value(); break;
            case "--lines": Lines = value(); break;
            case "--silent": IsSilent = true; break;
            case "--read": Reading = value(); break;
            case "--playful": Temper = Temper.Playful; break;
            case "--hasty": Temper = Temper.Hasty; break;
            case "--thoughtful": Temper = Temper.Thoughtful; break;
            case "--clumsy": Temper = Temper.Clumsy; break;
            // The number is read before either property is set, so a bad one leaves both as they
            // were.
            case "--careless": (Temper, Pace) = (Temper.Careless, Number(value())); break;
            case "--deaf": IsDeaf = true; break;
            case "--strict": IsStrict = true; break;
            case "--window": InWindow = true; break;
            case "--export": Export = value(); break;
            case "--media": Media = true; break;
            case "--bench": Bench = true; break;
            // Makes a new, empty folder as soon as the word is read, so the evening starts without
            // the settings of the usual one. Data is shared with --data, and the later of the two
            // options wins.
            case "--evening": (Evening, Data) = (true, Directory.CreateTempSubdirectory("kestova-evening-").FullName); break;
            case "--prepare": Prepare = true; break;
            case "--ear": Ear = true; break;
            case "--voices": Voices = true; break;
            case "--hear": Hear = value(); break;
            case "--films": Films = true; break;
            // A relative path is resolved against the current folder now, so a later change of
            // that folder doesn't move the data.
            case "--data": Data = Path.GetFullPath(value()); break;
            case "--microphone": Microphone = value(); break;
            case "--size": (Width, Height) = Size(value()); break;
            case "--fullscreen": FullScreen = true; break;
            // Setting true here and false for --software keeps both apart from null, which means
            // that neither was given.
            case "--opengl": OpenGl = true; break;
            case "--software": OpenGl = false; break;
            // Only sets a flag. The remaining words are still read and checked before Run prints
            // the text.
            case "--help" or "-h": ShowsHelp = true; break;
            default: throw new Trouble($"{word} means nothing here; see --help.");
        }
    }

    /// <summary>
    /// The invariant culture makes the point the decimal sign on machines of every language.
    /// Negative numbers are refused, and so is NaN, because it fails the comparison with zero.
    /// </summary>
    static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) && number >= 0 ? number : throw new Trouble($"Seconds are written as 3.5, not \"{text}\".");

    /// <summary>
    /// The list pattern wants exactly two pieces around a small x, and both sides must lie between
    /// 1 and 16384. So 1280x720 gives (1280, 720), while 1280, 0x720 and 1280x720x2 are refused.
    /// </summary>
    static (int, int) Size(string text) =>
        text.Split('x') is [var wide, var high] && int.TryParse(wide, out var width) && int.TryParse(high, out var height) && width is > 0 and <= 16384 && height is > 0 and <= 16384
            ? (width, height)
            : throw new Trouble($"--size needs width and height such as 1280x720, not \"{text}\".");
}
