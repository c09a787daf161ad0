/*
 * Puts small scenes with typical slips on a LessonStage and checks that the lesson still speaks,
 * answers touches and finds its pictures. Put mounts a part in the player's main panel, with
 * Creates as the usual part and Hears as a listener for the pointer. One test stands apart: with
 * DropsSteps and Called it reads the IL of the lesson and app assemblies and looks for steps that
 * are made but never run.
 */
using System.Reflection;
using System.Reflection.Emit;
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;
using Pointer = Kestova.Engine.Pointer;

namespace Kestova.Tests.Lessons;

/// <summary>Mistakes that authors of scripts and scenes make easily, and what becomes of them.</summary>
public class AuthorTests
{
    readonly LessonStage stage = new(new BuiltInContent([]));

    T Put<T>(T part, params Node[] with) where T : Part
    {
        stage.Player.mainPanelTrans!.Add(Scene(part, with));
        // The part's OnStart needs this frame, so callers can check right away what it says on
        // arrival.
        stage.Frame();
        return part;
    }

    sealed class Creates : Part
    {
        public int Touched;
        /// <summary>
        /// Leaving out the call to the base is the very mistake under test; speaker and subtitle
        /// must work without it.
        /// </summary>
        protected override void OnCreated() { }
        protected override void OnStart() => Say("Hello!");
        public void Touch() => Touched++;
        public Steps Lines() => TimedLines([new() { content = ["a", "b", "c"], delay = [0, .5f] }], () => 0);
    }

    [Fact]
    public void A_script_that_replaces_the_creation_step_still_speaks()
    {
        Assert.True(Put(new Creates())._audioSource.IsPlaying);
        Assert.Equal("Hello!", stage.Subtitle);
    }

    [Fact]
    public void Timed_lines_without_a_delay_follow_at_once()
    {
        var part = Put(new Creates());
        part.Run(part.Lines());
        // The first line is due at once and b at .5 s. There is no third delay, so c comes right
        // with b and .6 s is enough.
        stage.Run(.6f);
        Assert.Equal("c", stage.Subtitle);
    }

    [Fact]
    public void Figures_answer_a_touch_and_their_button_hears_it_too()
    {
        var part = new Creates();
        var button = Group("button", 0, 0, 400, 400, new Shape(), Big("🐱", 0, 0, 300));
        Put(part, button);
        button.Need<Button>().Clicked.Add(part.Touch);
        stage.Run(1);
        // The tap lands on the figure inside the button. Both must react: the button counts one
        // click, and the figure's negative Swell is its own answer.
        stage.Tap("🐱");
        Assert.Equal(1, part.Touched);
        Assert.True(button["🐱"].Swell < 0);
    }

    /// <summary>
    /// A picture is looked for in the lesson's own file, then in its camp's Waters.cs, then in
    /// Things. C7_L12 has its own and C7_L02 takes the camp's. C10_L01 falls through to Things,
    /// since C10_L09 is another lesson, and C1 must not be mistaken for C10.
    /// </summary>
    [Theory]
    [InlineData("C7_L12_V1", "#FF0000")]
    [InlineData("C7_L02_V1", "#00FF00")]
    [InlineData("C10_L01_V1", "#0000FF")]
    [InlineData("C1_L01_V1", "#0000FF")]
    public void Many_lessons_may_paint_a_picture_of_one_name_and_each_sees_its_own(string part, string color)
    {
        foreach (var (file, own) in new[] { ("C10/C10_L09.cs", "#123456"), ("C7/C7_L12.cs", "#FF0000"), ("C7/Waters.cs", "#00FF00"), ("Things/Waters.cs", "#0000FF") })
        {
            Sprite.Paint("my river", 8, canvas => canvas.Clear((Color)own), file);
            Sprite.Paint("my boat", 8, (canvas, _) => canvas.Clear((Color)own), file);
        }
        // What the kit has painted with its river in it stays as it is.
        Sprite.Paint("my bridge", 8, canvas => ((Sprite)"my river").Paint(canvas, new(0, 0, 8, 8)), "Things/Waters.cs");
        // Other camps may not be loaded at all.
        Sprite.Paint("their lake", 8, canvas => canvas.Clear(), "C3/Waters.cs");

        new LessonStage(new BuiltInContent(new() { [part] = () => Story(("Look!", Big("my river", 0, 0, 400))) })).Play(part);
        // The names are turned into sprites only after Play, because the part being played decides
        // what they mean. The bridge keeps the river of Things, and "C7/my river" names its camp
        // outright; the others follow the part.
        Assert.Equal([color, "#0000FF", "#00FF00", color, color], new Sprite[] { "my river", "my bridge", "C7/my river", "stamp my river", "my boat/red" }.Select(Middle));
        Assert.True(((Sprite)"their lake").IsMissing);

        static string Middle(Sprite picture) => picture.ColorAt(.5f, .5f) is var c ? $"#{c.R:X2}{c.G:X2}{c.B:X2}" : "";
    }

    sealed class Hears : Component, IHover
    {
        public bool IsOver;
        public void OnEnter(Pointer pointer) => IsOver = true;
        public void OnExit(Pointer pointer) => IsOver = false;
    }

    [Fact]
    public void Everything_on_a_node_hears_that_the_pointer_is_over_it()
    {
        Hears[] both = [new(), new()];
        Put(new Creates(), Group("card", 0, 0, 300, 300, new Shape(), both[0], both[1]));
        stage.World.PointerMove(stage["card"].Middle);
        Assert.All(both, hears => Assert.True(hears.IsOver));
        stage.World.PointerMove(Vector2.One);
        Assert.All(both, hears => Assert.False(hears.IsOver));
    }

    [Fact]
    public void Touching_the_subtitle_says_its_line_again_and_changes_nothing_else()
    {
        var part = Put(new Creates());
        stage.Run(3);
        var said = new List<string>();
        // Listening starts after the greeting has ended, so only the repetition is recorded.
        stage.World.SoundStarted += (_, clip) => said.Add(clip.Name);
        stage.Tap(stage.Player.descPanel!);
        Assert.Equal(["say:Hello!"], said);
        Assert.False(part._audioSource.IsPlaying);
    }

    /// <summary>"Greet();" compiles where "Run(Greet());" is meant, and then nothing happens.</summary>
    [Fact]
    public void No_script_forgets_to_run_its_steps()
    {
        // GetTypes also returns nested types, so the bodies of lambdas and iterators are read as
        // well. DeclaredOnly leaves inherited methods to the type that declares them.
        var forgotten = from assembly in new[] { typeof(Part).Assembly, typeof(Kestova.App.AppManager).Assembly }.Concat(Kestova.Desktop.CampLibraries.All)
                        from type in assembly.GetTypes()
                        from method in type.GetMethods(BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                        where DropsSteps(method)
                        select $"{type.Name}.{method.Name}";
        Assert.Empty(forgotten);
    }

    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields().Select(f => (OpCode)f.GetValue(null)!).ToDictionary(c => c.Value);

    // A call that gives steps, and then a pop that throws them away.
    static bool DropsSteps(MethodInfo method)
    {
        // Abstract methods, for example, have no body and so nothing to drop.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } il) return false;
        var gives = false;
        for (var i = 0; i < il.Length;)
        {
            // Codes of two bytes begin with 0xFE, and OpCode.Value holds them as a negative short:
            // FE 01 becomes -511. The index moves on to the second byte here, and the next line
            // steps past it to the operand.
            var code = codes[il[i] == 0xFE ? (short)(0xFE00 | il[++i]) : il[i]];
            i++;
            // This check has to come before gives is set anew, as it asks about the instruction
            // just before the pop.
            if (gives && code == OpCodes.Pop) return true;
            gives = (code == OpCodes.Call || code == OpCodes.Callvirt) && Called(method, BitConverter.ToInt32(il, i)) is MethodInfo { ReturnType: var type } && type == typeof(IEnumerator<Wait>);
            // The operand must be skipped at its exact size, or its bytes would be read as
            // instructions. A switch holds a count and then four bytes for each target, so three
            // targets take 16 bytes.
            i += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(il, i),
                _ => 4,
            };
        }
        return false;
    }

    /// <summary>
    /// Inside generic code a token may refer to type parameters, and ResolveMethod needs the
    /// arguments of the type and the method to make sense of it.
    /// </summary>
    static MethodBase? Called(MethodInfo by, int token) =>
        by.Module.ResolveMethod(token, by.DeclaringType!.IsGenericType ? by.DeclaringType.GetGenericArguments() : null, by.IsGenericMethod ? by.GetGenericArguments() : null);
}
