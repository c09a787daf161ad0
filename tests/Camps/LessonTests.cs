using System.Reflection;
using Kestova.Lessons;

namespace Kestova.Tests;

public class LessonTests
{
    /// <summary>Whoever rebuilds a lesson may lose a part, and nothing else would tell.</summary>
    [Fact]
    public void No_lesson_lacks_a_part()
    {
        var lessons = Directory.GetFiles(AppContext.BaseDirectory, "Kestova.Camps.C*.dll")
            .SelectMany(file => Assembly.LoadFrom(file).GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Lesson)))
            .Select(type => (type.Name, Parts: string.Concat(type.GetMethods().Where(m => m.Name is ['V', >= '0' and <= '9']).Select(m => m.Name[1]).Order())))
            .ToArray();
        Assert.NotEmpty(lessons);
        // The test that closes a camp is one part.
        Assert.DoesNotContain(lessons, lesson => lesson.Parts is not ("12345678" or "123456789" or "0"));
    }
}
