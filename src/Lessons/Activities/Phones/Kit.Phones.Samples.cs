using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>
    /// A telephone and a list of numbers. Every key is judged at once; with pictures of what has happened, the whole number is, and who is called by mistake answers, too.
    /// </summary>
    public static Node CallThem(params IReadOnlyList<Contact> people)
    {
        var phone = Phone(520);
        DialQuizPart part = people[0].Trouble is null
            ? Script(new PhoneQuizPart { _callResults = [.. people.Select(p => new CallResult { right_restxt = p.Reply, right_resAudio = Spoken(p.Reply, p.Who) })] })
            : Script(new PhoneMultiQuizPart { _callResults = [.. people.Select(p => Result(p, [.. people.Where(o => o != p && o.Misdialled != "")]))] });
        (part._phonedials, part._dialAudios, part._curNumberTxt) = (KeysOf(phone), Tones(), phone["display"].Get<Label>());
        part.problems = [.. people.Select(p => Ask(p.Question, p.Number))];
        var scene = Scene(part, PhoneBook(people), phone);
        if (part is PhoneMultiQuizPart multi)
        {
            multi.sprites = [.. people.Select(p => p.Trouble), "🎉"];
            var picture = scene.Add(Pic(people[0].Trouble, -65, 60, 430));
            multi.img = picture.Get<Picture>();
        }
        else scene.Add(Host(Pose.Hold, "📱")).Position = new(-65, Ground);
        return On(Lesson.Here, scene);

        static CallResultMulti Result(Contact right, Contact[] others) => new()
        {
            right_restxt = right.Reply,
            right_resAudio = Spoken(right.Reply, right.Who),
            wronganswers = [.. others.Select(o => o.Number)],
            wrong_restxt = [.. others.Select(o => o.Misdialled)],
            wrong_resAudio = [.. others.Select(o => Spoken(o.Misdialled, o.Who))],
        };
    }
}
