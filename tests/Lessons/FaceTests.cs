/*
 * Checks that faces follow the feelings written into a story's lines, that feelings can be told
 * apart, that a mask moves with the head, and that emoji of people are recognised. Where time or
 * movement matters, a scene is played on a LessonStage and its actors are examined. The other
 * tests ask Role and Sprite directly, or compare the grey pixels that Portrait paints.
 */
using Kestova.Lessons;
using SkiaSharp;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>What friends' faces show.</summary>
public class FaceTests
{
    [Fact]
    public void Who_tells_a_line_feels_it_until_it_is_said()
    {
        var stage = new LessonStage(new BuiltInContent(new()
        {
            ["balloon"] = () => Story(([("fox sad", "Oh no! My balloon!"), ("bear", "Look! Here it is."), ("fox happy", "Thank you!")], Page(Place.Park, Friend("fox", -300), Friend("bear", 300).Feels(Feeling.Proud)))),
            ["talk"] = () => Dialogue(("fox shy", "Can I have a cake?", "🍰"), ("bear", "Yes, you can.", "🍰"), ("fox", "Thank you.", "🍰")),
        }));
        (Feeling Fox, Feeling Bear) Faces() => (stage["fox"].Get<Actor>()!.Mien, stage["bear"].Get<Actor>()!.Mien);
        stage.Play("balloon");
        // The fox shows a feeling only during its own lines, so it is back to None while the bear
        // speaks. The bear's Proud was set on the page and must outlast all three lines, since
        // none of them names a feeling for it.
        foreach (var (line, fox) in new[] { ("Oh no! My balloon!", Feeling.Sad), ("Look! Here it is.", Feeling.None), ("Thank you!", Feeling.Happy) })
        {
            Assert.True(stage.Until(() => stage.Subtitle == line, 10), line);
            stage.Run(.2f);
            Assert.Equal((fox, Feeling.Proud), Faces());
        }
        stage.Run(3);
        Assert.Equal(Feeling.None, Faces().Fox);

        // The one who feels something in one line is the same friend in the next.
        stage.Play("talk");
        Assert.True(stage.Until(() => Faces().Fox == Feeling.Shy, 10));
        // Hidden actors are counted too, so a second fox kept out of sight for the other line
        // would be found.
        Assert.Single(stage["talk"].AllBelow<Actor>(hidden: true), a => a.Who == "fox");
    }

    /// <summary>
    /// The error comes when the line is built, not when it is played, and has to quote the misspelt
    /// word.
    /// </summary>
    [Fact]
    public void Nobody_can_feel_what_is_misspelt() => Assert.Contains("hapy", Assert.Throws<SceneException>(() => Spoken("Hello!", "fox hapy")).Message);

    [Fact]
    public void Every_feeling_is_seen_on_every_face()
    {
        string[] guests = ["🐶", "🐸", "🐵", "duck", "👽", "🤡", "👶🏻", "👨🏻‍✈️", "👩🏻‍🌾", "👨🏻‍🔬"];
        // A happy sleeper and a contented friend may look the same.
        Feeling[] feelings = [.. Enum.GetValues<Feeling>().Except([Feeling.None, Feeling.Asleep])];
        foreach (var who in Role.Friends.Values.Where(f => f.HasFace).Select(f => f.Name).Concat(guests))
        {
            var faces = feelings.Select(feeling => Portrait(who, feeling)).ToArray();
            // j stays below i, so each pair is compared once. Two faces count as different if more
            // than 12 pixels are over 30 grey steps of 255 apart, so faint differences don't
            // count.
            for (var i = 0; i < faces.Length; i++)
                for (var j = 0; j < i; j++)
                    Assert.True(faces[i].Zip(faces[j]).Count(p => Math.Abs(p.First - p.Second) > 30) > 12, $"{who} looks {feelings[i]} and {feelings[j]} alike");
        }
    }

    [Fact]
    public void A_mask_goes_with_its_head()
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["masked"] = () => Story(("Who is it?", Page(Place.Park, Friend("fox", 0).Behind(Make.Pic("🤿", 0, 0, 0), 0, .8f)))) }));
        stage.Play("masked");
        var fox = stage["fox"];
        // Gives the mask's distance from the fox's own position, after a second in which the actor
        // can turn and take the pose.
        Vector2 Mask(bool right, Pose pose)
        {
            (fox.Get<Actor>()!.FacesRight, fox.Get<Actor>()!.Pose) = (right, pose);
            stage.Run(1);
            return fox["mask"]["🤿"].WorldPosition - fox.WorldPosition;
        }
        var (left, right, bowing) = (Mask(false, Pose.Stand), Mask(true, Pose.Stand), Mask(true, Pose.Bow));
        Assert.True(left.X < -10, $"{left}");
        // Turning round mirrors the mask, within 3. Bowing to the right must then carry it over 20
        // further right and over 20 down, as y grows upwards.
        Assert.Equal(-left.X, right.X, 3f);
        Assert.True(bowing.X > right.X + 20 && bowing.Y < right.Y - 20, $"{right} {bowing}");
    }

    [Fact]
    public void People_are_known_by_their_clothes_on_cards_too()
    {
        // The tool is dropped, while the man and his skin colour stay.
        Assert.Equal("👨🏾", Role.Of("👨🏾‍🔧").Head.Name);
        // Emoji that end with a sign, and those without any skin.
        foreach (var who in new[] { "👮", "🕵️", "🕵🏻‍♂️", "👩🏻‍⚕️", "👩🏽‍🏫" })
        {
            Assert.True(Role.Of(who).HasFace);
            Assert.Equal(512, ((Sprite)who).Size.X);
        }
        // What they work with stays what it is.
        foreach (var thing in new[] { "🍳", "🎓", "✈️" }) Assert.NotEqual(512, ((Sprite)thing).Size.X);
    }

    // The head is enough.
    static byte[] Portrait(string who, Feeling feeling)
    {
        // The figure is painted 240 high into a picture of 130, so what lies below the head is cut
        // off. Gray8 makes each byte one pixel, which the comparison of faces relies on.
        using var picture = new SKBitmap(new SKImageInfo(130, 130, SKColorType.Gray8, SKAlphaType.Opaque));
        using (var canvas = new SKCanvas(picture)) Actor.Paint(canvas, new(0, 0, 130, 240), who, feeling: feeling);
        return picture.Bytes;
    }
}
