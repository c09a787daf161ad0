/*
 * Checks how long figures keep moving in their poses, what may change a pose, and that the poses
 * can be drawn. The tests put a figure on the stage, let time pass and then look at its pose, at
 * its picture or at drawn pixels. Motion and Raised turn what is seen into numbers by advancing
 * the same stage, so the time they take is part of each test's timeline.
 */
using Kestova.Lessons;
using SkiaSharp;
namespace Kestova.Tests.Lessons;

/// <summary>Friends who do something do it for as long as it matters, and nothing interrupts them.</summary>
public class DeedTests
{
    readonly Stage stage = new();

    Actor Doing(Pose pose, string who = "fox") => stage.Add(Kit.Friend(who, 0, pose)).Get<Actor>()!;

    // The share of frames in which something moves.
    double Motion(float seconds)
    {
        // A frame counts as moving if the world's change counter differs after it. Anything else
        // on the stage that changes counts too, so the figure should be alone.
        var moving = 0;
        var frames = (int)(seconds * 60);
        for (var i = 0; i < frames; i++)
        {
            var before = stage.World.Changes;
            stage.Frame();
            if (stage.World.Changes != before) moving++;
        }
        return (double)moving / frames;
    }

    /// <summary>
    /// A run is lively in its first second and has mostly come to rest after four. Speech, a touch
    /// or a move each wake it, and the waits of 8 let it rest again in between.
    /// </summary>
    [Fact]
    public void A_deed_is_repeated_while_it_matters_and_then_rests()
    {
        var runner = Doing(Pose.Run);
        Assert.InRange(Motion(1), .7, 1);
        stage.Run(3);
        Assert.InRange(Motion(2), 0, .4);

        // Somebody speaks, or the child touches it, or it gets somewhere.
        stage.Add(new Speaker()).PlayOnce("say:Look at the fox! It runs and runs and runs, up the hill and down again.");
        Assert.InRange(Motion(2), .8, 1);
        stage.Run(8);
        Assert.InRange(Motion(2), 0, .4);
        runner.OnTouched();
        Assert.InRange(Motion(1), .7, 1);
        stage.Run(8);
        runner.Node.MoveTo(new Vector2(600, 0), 6);
        stage.Run(4);
        // The move lasts 6, and 4 have passed, so these 1.5 lie wholly within it.
        Assert.InRange(Motion(1.5f), .99, 1);
    }

    /// <summary>
    /// Cheer and Wonder would normally bring a pose of their own, but someone swimming, sitting or
    /// digging has to keep theirs.
    /// </summary>
    [Theory, InlineData(Pose.Swim), InlineData(Pose.Sit), InlineData(Pose.Dig)]
    public void Nobody_stands_up_from_a_deed_to_cheer(Pose pose)
    {
        var actor = Doing(pose);
        stage.Frame();
        actor.Cheer();
        stage.Run(.5f);
        Assert.Equal(pose, actor.Pose);
        actor.Wonder();
        stage.Run(.5f);
        Assert.Equal(pose, actor.Pose);
    }

    // After how many of ten lines its far hand is still up.
    int Raised(Actor actor)
    {
        using var picture = new SKBitmap(480, 270);
        using var canvas = new SKCanvas(picture);
        var raised = 0;
        for (var line = 0; line < 10; line++)
        {
            // Each line has one more exclamation mark than the last, so the ten texts differ.
            stage.Add(new Speaker()).PlayOnce($"say:Hooray{new string('!', line)}");
            stage.Run(4);
            stage.World.Draw(canvas, 480, 270);
            // Compares a point where the raised hand is drawn with a corner that shows only
            // background. Moving the figure or changing the size of the picture makes this point
            // meaningless.
            if (picture.GetPixel(285, 115) != picture.GetPixel(5, 5)) raised++;
        }
        // Clears the place, or the next figure measured would stand on top of this one.
        actor.Node.Destroy();
        return raised;
    }

    /// <summary>
    /// With empty hands the arm is still up after one to five of the ten lines. With a trophy
    /// beside the figure it must be up after all ten.
    /// </summary>
    [Fact]
    public void Friends_are_glad_in_many_ways_but_never_let_go_of_a_thing()
    {
        Assert.InRange(Raised(Doing(Pose.Cheer)), 1, 5);
        stage.Add(Make.Pic("🏆", -180, 82, 100));
        Assert.Equal(10, Raised(Doing(Pose.Cheer)));
    }

    /// <summary>
    /// Acts is set while the cat moves. After the move to the left it is empty again, but after the
    /// move back to the right it stays set, .2 beyond the arrival. A new sprite clears it.
    /// </summary>
    [Fact]
    public void The_picture_of_an_animal_trots_while_it_is_moved_and_then_stands_where_it_looks()
    {
        var cat = stage.Add(Make.Pic("🐈", 0, 0, 300).With(new Lively()));
        var picture = cat.Get<Picture>()!;
        stage.Frame();
        Assert.Null(picture.Acts);
        cat.MoveTo(new Vector2(-200, 0), .3f);
        stage.Run(.2f);
        Assert.NotNull(picture.Acts);
        stage.Run(.4f);
        Assert.Null(picture.Acts);
        cat.MoveTo(default(Vector2), .1f);
        stage.Run(.3f);
        Assert.NotNull(picture.Acts);

        // A script shows something else there.
        picture.Sprite = "🧶";
        stage.Frame();
        Assert.Null(picture.Acts);
    }

    /// <summary>
    /// Draws each pose at four moments, as parts of a deed may show only at times, and then asks
    /// for the card picture of the same pose, which must be 512 wide. A piece that can't be found
    /// would turn up among the complaints.
    /// </summary>
    [Theory, InlineData("mei"), InlineData("🐈")]
    public void All_that_belongs_to_a_deed_can_be_seen_on_the_stage_and_on_cards(string who)
    {
        using var surface = SKSurface.Create(new SKImageInfo(480, 270));
        foreach (var pose in Enum.GetValues<Pose>())
        {
            var actor = Doing(pose, who);
            for (var i = 0; i < 4; i++)
            {
                stage.Run(.4f);
                stage.World.Draw(surface.Canvas, 480, 270);
            }
            actor.Node.Destroy();
            Assert.Equal(512, Kit.Doing(who, pose).Size.X);
        }
        Assert.Empty(stage.Complaints);
    }
}
