using Kestova.Lessons;
namespace Kestova.Tests;

/// <summary>Every part can be finished, ends once and says nothing to the log.</summary>
public class FinishTests
{
    static readonly Dictionary<string, Func<Node>> scenes = Lesson.All(typeof(Part).Assembly, typeof(Camps.C1_L01).Assembly);

    static FinishTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        ComponentTypes.Register(typeof(Camps.C1_L01).Assembly);
    }

    public static LessonStage Stage() => new(new BuiltInContent(scenes));

    public static TheoryData<string> Keys => [.. scenes.Keys];

    [Theory, MemberData(nameof(Keys))]
    public void A_patient_child_finishes_and_a_playful_one_too(string key)
    {
        foreach (var playful in new[] { 0, 60 })
        {
            var result = new TirelessChild(Stage()).Finish(key, playful: playful);
            Assert.True(result.IsGood, result.ToString());
        }
    }

    [Fact]
    public void Every_picture_that_a_scene_names_is_there()
    {
        var content = new BuiltInContent(scenes);
        var missing = scenes.Keys.SelectMany(key => content.Read(key)!.Values<Sprite>().Where(s => s.Size == Vector2.Zero).Select(s => $"{key}: {s.Name}"));
        Assert.Empty(missing.Distinct());
    }
}
