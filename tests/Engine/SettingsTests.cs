/*
 * Checks that settings survive a killed program, a damaged file and a save that fails. For the
 * kill test the assembly is started as a second program, whose Main saves without end until the
 * test stops it. Read opens the file anew at each call, so what it returns comes from the disk and
 * not from an earlier object.
 */
using System.Diagnostics;

namespace Kestova.Tests.Engine;

public sealed class SettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kestova-settings-").FullName;

    /// <summary>
    /// Hides the File class of System.IO inside this class, which is why that one is written with
    /// its full name below.
    /// </summary>
    string File => Path.Combine(folder, "settings.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>What a killed program was doing: it saves long texts, one after the other, for ever.</summary>
    static void Main(string[] arguments)
    {
        var settings = new Settings(arguments[0]);
        for (var round = settings.Int("round"); ; round++)
        {
            // The text goes first, so after a kill its round is equal to the saved number or one
            // ahead of it, which is the range that the test allows.
            settings.Set("text", Text(round));
            settings.Set("round", round);
        }
    }

    /// <summary>
    /// The letter follows from the number, so a text mixed from two saves shows: round 27 gives
    /// "27:" and 50,000 times b.
    /// </summary>
    static string Text(int round) => $"{round}:" + new string((char)('a' + round % 26), 50_000);

    [Fact]
    public void They_are_whole_after_a_kill_at_any_moment()
    {
        var last = 0;
        for (var kill = 0; kill < 8; kill++)
        {
            using var saving = Process.Start("dotnet", [typeof(SettingsTests).Assembly.Location, File]);
            var before = last;
            // Waits for a round beyond the last one seen, so the new process has surely saved. The
            // polling also reads the file while the other process is writing it.
            Assert.True(SpinWait.SpinUntil(() => Read().Int("round") > before, TimeSpan.FromSeconds(30)), "it never saved");
            // Moves the kill by 0 to 21 milliseconds, to hit different moments of a save.
            Thread.Sleep(kill * 3);
            saving.Kill();
            saving.WaitForExit();

            var settings = Read();
            var text = settings.Text("text");
            last = int.Parse(text.Split(':')[0]);
            Assert.Equal(Text(last), text);
            Assert.InRange(settings.Int("round"), last - 1, last);
            Assert.False(System.IO.File.Exists(File + ".damaged"));
        }
    }

    Settings Read() => new(File);

    [Fact]
    public void They_come_back_and_a_damaged_file_is_kept_aside()
    {
        var settings = Read();
        settings.Set("Store", 3);
        settings.Set("name", "小苹果");
        settings.Set("gone", 1);
        settings.Delete("gone");
        Assert.Equal((3, "小苹果", false, 0), (Read().Int("Store"), Read().Text("name"), Read().Has("gone"), Read().Int("name")));

        System.IO.File.WriteAllText(File, "{ \"Store\": 3, ");
        // Made before the damaged file is read, because that read's complaint is expected in its
        // list.
        var stage = new Stage();
        Assert.Equal(0, Read().Int("Store"));
        Assert.Single(stage.Complaints);
        Assert.True(System.IO.File.Exists(File + ".damaged"));
        System.IO.File.WriteAllText(File, "{ \"Store\": 1.5 }");
        Assert.Equal(7, Read().Int("Store", 7));
    }

    [Fact]
    public void What_a_full_disk_refuses_is_saved_with_the_next_change()
    {
        var stage = new Stage();
        var settings = Read();
        // A directory with this name makes the save fail. The value is then held in memory only: 3
        // there, 0 when read from the file.
        var obstacle = Directory.CreateDirectory(File + ".new");
        settings.Set("Store", 3);
        Assert.Equal((3, 0), (settings.Int("Store"), Read().Int("Store")));
        Assert.Single(stage.Complaints);
        obstacle.Delete();
        settings.Set("name", "小苹果");
        Assert.Equal(3, Read().Int("Store"));
    }
}
