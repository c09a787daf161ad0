using Kestova.Desktop;
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>What a camp paints is at hand only while that camp is played.</summary>
public class PictureTests
{
    [Fact]
    public void No_camp_borrows_a_picture_that_another_one_paints()
    {
        var scenes = Lesson.All(CampLibraries.All);
        var painters = Sprite.Painted.Select(name => name.Split('/', 2)).Where(name => name.Length == 2).ToLookup(name => name[1], name => name[0].Split('_')[0]);
        var borrowed = from scene in scenes.AsParallel()
                       let camp = scene.Key.Split('_')[0]
                       from picture in scene.Value().Values<Sprite>().Select(p => p.Name).Distinct()
                       let ours = painters[picture].ToArray()
                       where ours.Length > 0 && ours.All(painter => painter[0] == 'C' && char.IsDigit(painter[^1]) && painter != camp)
                       select $"{scene.Key} shows \"{picture}\", which {ours[0]} paints";
        var all = borrowed.Order().ToArray();
        Assert.True(all.Length == 0, string.Join("\n", all));
    }
}
