/*
 * Plays clips on a Mixer and checks what comes out, without a sound device. Hear takes the
 * device's part: time passes for the mixer only while Read is called, so a test controls it
 * exactly, and each call goes on where the last one stopped. Steady clips make levels easy to add
 * up, and tones reveal pitch and clicks. The last two tests check the sounds that Sounds makes
 * from names.
 */
namespace Kestova.Tests.Engine;

public class SoundMixerTests
{
    readonly Mixer mixer = new();

    static Clip Steady(float level, float seconds = 1) =>
        Clip.FromSamples("steady", [.. Enumerable.Repeat(level, (int)(seconds * Mixer.Rate))], Mixer.Rate);

    static Clip Tone(float pitch, float seconds) =>
        Clip.FromSamples("tone", [.. Enumerable.Range(0, (int)(seconds * Mixer.Rate)).Select(i => 0.5f * MathF.Sin(MathF.Tau * pitch * i / Mixer.Rate))], Mixer.Rate);

    /// <summary>The left channel of the next seconds, pulled in pieces as a device does.</summary>
    float[] Hear(float seconds)
    {
        var heard = new List<float>();
        // Room for 441 frames of left and right, 10 milliseconds at 44100 a second. Hear(0.5f)
        // therefore reads 50 times.
        var buffer = new float[2 * 441];
        // Rounds because a product like 0.21f * 100 may fall just short of a whole number, and one
        // read would be lost.
        for (var i = 0; i < MathF.Round(seconds * 100); i++)
        {
            mixer.Read(buffer);
            heard.AddRange(buffer.Where((_, at) => at % 2 == 0));
        }
        return [.. heard];
    }

    static void Between(float low, float high, float[] heard)
    {
        Assert.InRange(heard.Min(), low, high);
        Assert.InRange(heard.Max(), low, high);
    }

    /// <summary>
    /// The largest step between neighbouring samples. A click is a sudden step, so it stands out
    /// against the slope of a smooth tone.
    /// </summary>
    static float Jump(float[] heard) => heard.Zip(heard.Skip(1), (a, b) => Math.Abs(b - a)).Max();

    [Fact]
    public void Sounds_add_up_and_never_crackle()
    {
        mixer.Play(Steady(0.25f));
        mixer.Play(Steady(0.5f), volume: 0.5f);
        // 0.25 and half of 0.5 add up to 0.5.
        Between(0.499f, 0.501f, Hear(0.5f));
        for (var i = 0; i < 30; i++)
            mixer.Play(Steady(0.9f));
        // The plain sum would be far above 1, but the output has to stay within it.
        Between(0.5f, 1, Hear(0.2f));
    }

    [Fact]
    public void Effects_step_back_while_somebody_speaks_and_sound_once_when_they_start_together()
    {
        Clip Named(string name, float level) => Clip.FromSamples(name, [.. Enumerable.Repeat(level, Mixer.Rate)], Mixer.Rate);
        var bell = Named("fx:bell", .2f);
        for (var i = 0; i < 3; i++) mixer.Play(bell);
        // Three starts with nothing read between them must sound like one bell: 0.2 and not 0.6.
        Between(.199f, .201f, Hear(.3f));
        var line = mixer.Play(Named("say:Hello!", .1f));
        // Lets the change of level settle before it is measured.
        Hear(.1f);
        // The line's 0.1 plus the bell at 0.3 to 0.5 of its 0.2, so 0.16 to 0.2 in all.
        Between(.1f + .2f * .3f, .1f + .2f * .5f, Hear(.2f));
        line.Stop();
        Hear(.1f);
        Between(.199f, .201f, Hear(.1f));
        mixer.Play(bell);
        // The first bell lasts 1 second and only 0.8 of it have been heard. A bell started later
        // is added to it, which gives 0.4.
        Between(.399f, .401f, Hear(.1f));
    }

    [Fact]
    public void Without_a_device_no_sounds_pile_up()
    {
        // Nothing calls Read here, so no clip can end by being played. The oldest must be given up
        // for the newer ones.
        var played = Enumerable.Range(0, 100).Select(_ => mixer.Play(Steady(0.1f))).ToList();
        Assert.True(played[0].IsOver);
        Assert.False(played[99].IsOver);
    }

    [Fact]
    public void Pitch_and_place_decide_how_long_a_clip_sounds()
    {
        // At double pitch 1 second lasts only half as long. The other clip has 0.25 seconds left
        // from 0.75, and its silence doesn't disturb the count of crossings below.
        var high = mixer.Play(Tone(200, 1), pitch: 2);
        var late = mixer.Play(Steady(0, 1), from: 0.75f);
        Hear(0.2f);
        Assert.False(late.IsOver);
        Assert.Equal(0.95f, late.Position, 2);
        var heard = Hear(0.1f);
        Assert.True(late.IsOver);
        Assert.Equal(80, heard.Zip(heard.Skip(1)).Count(pair => pair.First * pair.Second < 0), 3f); // 400 a second cross zero 80 times
        // Brings the time to 0.51 seconds, just past the end of the high tone.
        Hear(0.21f);
        Assert.True(high.IsOver);
        Between(0, 0, Hear(0.1f));
    }

    [Fact]
    public void A_loop_has_no_seam_and_changes_make_no_click()
    {
        // 0.1 seconds hold exactly 10 periods of 100 Hz, so the end of the clip fits its
        // beginning.
        var loop = mixer.Play(Tone(100, 0.1f), loop: true);
        // The tone's own steepest step with a tenth to spare is the limit for all that follows.
        var smooth = Jump(Hear(0.05f)) * 1.1f;
        Assert.InRange(Jump(Hear(0.5f)), 0, smooth);

        loop.Volume = 0.2f;
        Assert.InRange(Jump(Hear(0.1f)), 0, smooth);
        loop.Volume = 1;
        Hear(0.1f);
        // 0.033 seconds are 3.3 periods, so a plain jump would land at another height of the wave.
        loop.Position = 0.033f;
        Assert.InRange(Jump(Hear(0.1f)), 0, smooth);
        loop.Paused = true;
        Assert.InRange(Jump(Hear(0.1f)), 0, smooth);
        Between(0, 0, Hear(0.1f));
        loop.Paused = false;
        // The 0 stands for the silence before, so a hard start would count as a step too.
        Assert.InRange(Jump([0, .. Hear(0.1f)]), 0, smooth);
        loop.Stop();
        // Over at once for the caller, though the sound may still fade out in the next read.
        Assert.True(loop.IsOver);
        Assert.InRange(Jump(Hear(0.1f)), 0, smooth);
        Between(0, 0, Hear(0.1f));
    }

    [Fact]
    public void Reading_allocates_nothing()
    {
        mixer.Play(Tone(300, 5), pitch: 1.3f);
        mixer.Play(Tone(200, 0.3f), loop: true);
        var buffer = new float[4096];
        // The runtime takes a little for itself now and then, but not each time.
        Assert.Equal(0, Enumerable.Range(0, 10).Min(_ =>
        {
            // Counts this thread only, so tests that run beside it don't disturb the result.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++)
                mixer.Read(buffer);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }));
    }

    [Fact]
    public void Every_effect_is_short_soft_at_its_edges_and_no_louder_than_the_others()
    {
        var log = new List<string>();
        var sounds = new Sounds(new() { Log = log.Add });
        foreach (var name in new[] { "right", "wrong", "tap", "pop", "win", "sad", "whoosh", "click", "bounce", "splash", "star", "roll", "drumroll" })
        {
            var heard = sounds[$"fx:{name}"].ToSamples();
            // Clips under a fifth of a second may go down to -30 instead of -21; the upper limit
            // is the same for all.
            Assert.InRange(heard.Length / 44100f, 0.01f, 2.5f);
            // A click is too short to be as loud as a bell.
            Assert.InRange(Loudness.Of(heard, Mixer.Rate), heard.Length < Mixer.Rate / 5 ? -30 : -21, -17);
            Assert.InRange(Math.Max(Math.Abs(heard[0]), Math.Abs(heard[^1])), 0, 0.002f);
        }
        var music = sounds["fx:music"].ToSamples();
        // The ends must meet closely, so that the music can be repeated without a click.
        Assert.InRange(Math.Abs(music[0] - music[^1]), 0, 0.01f);
        Assert.Empty(log);
    }

    [Fact]
    public void Tunes_play_the_notes_that_are_written()
    {
        var sounds = new Sounds();
        var notes = sounds["tune@flute:A4:0.5 - Bb3+F#5:0.25"];
        Assert.InRange(notes.Length, 1.2f, 2.5f);
        // From 0.1 to 0.3 seconds, inside the first note. A4 is 440 Hz, so the wave crosses zero
        // upwards 88 times in these 0.2 seconds.
        var first = notes.ToSamples()[4410..13230];
        Assert.Equal(88, first.Zip(first.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0), 2f);
        // Names that can't be played give silence and no exception.
        Assert.All(["tune:", "tune:H4", "tune:C4:", "tune:c4 e4", "tune@drum:C4", "fx:nothing"], name => Assert.Equal(0, sounds[name].ToSamples().Max()));
    }
}
