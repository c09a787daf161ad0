/*
 * Remembers which camp and which practice lesson were chosen and fetches the lists that go with
 * them. A screen first stores a choice here; the practice loaders then read it from the shared
 * fields, while the parent class, audio and video loaders take the level as an argument. The lists
 * come through Ask, which shows the loading bar and tells a failure, and reach the callback as a
 * success flag with lists that are never null. Scoring of speech goes to ISpeech instead and tells
 * its own failures.
 */
using Kestova.Model;

namespace Kestova.App;

// The extra lessons: parent class, audio, video and speaking practice.
public sealed partial class UserController
{
    /// <summary>The camps chosen in the parent class and for speaking practice, and the practice lesson.</summary>
    public int nCampIndex = 1, nOralCampIndex = 1;
    public OralBaseLessonData oralLessonData = new();

    public void OnSelectCampForParentClass(int nCamp)
    {
        // Stored before the screen is shown, so a screen that asks for the camp while it opens
        // already gets the new one.
        nCampIndex = nCamp;
        Show("select_lesson");
    }

    public int GetCampIndexForParentClass() => nCampIndex;

    public List<QAQuestion> GetQAQuestions() => DataManager.LoadQAFromResource();

    /// <summary>
    /// Ask hands over null after a failure, which becomes false with an empty list; true with an
    /// empty list means that the answer held no videos.
    /// </summary>
    public void GetVideosForParentClass(int level, Action<bool, List<LessonData>>? callback) =>
        Ask<GetParentClassVideoResponse>(done => Data.GetVideosForParentClass(level, done), a => callback?.Invoke(a is not null, a?.video ?? []));

    public void GetAudioLessons(int level, Action<bool, List<AudioLessonData>, List<AudioLessonData>>? callback) =>
        Ask<GetAudioLessonResponse>(done => Data.GetAudioLessons(level, done), a => callback?.Invoke(a is not null, a?.lecture_audio ?? [], a?.raz ?? []));

    public void GetVideoLessons(int level, Action<bool, List<LessonData>>? callback) =>
        Ask<GetVideoLessonResponse>(done => Data.GetVideoLessons(level, done), a => callback?.Invoke(a is not null, a?.treasure_animation ?? []));

    // Speaking practice.

    public void OnSelectOralCamp(int nCamp) => nOralCampIndex = nCamp;

    public int GetOralCampIndex() => nOralCampIndex;

    public void OnSelectOralLessonData(OralBaseLessonData data) => oralLessonData = data;

    public OralBaseLessonData GetSelectedOralLessonData() => oralLessonData;

    public OralHistoryData GetOralHistoryData() => Data.OHData;

    /// <summary>
    /// The camp is read when the request starts, so choosing another one meanwhile doesn't change a
    /// request under way.
    /// </summary>
    public void GetPictureOralLessons(Action<bool, List<OralBaseLessonData>, List<OralBaseLessonData>>? callback) =>
        Ask<OralBasicLessonResponse>(done => Data.GetPictureOralLessons(nOralCampIndex, done), a => callback?.Invoke(a is not null, a?.basic ?? [], a?.situational ?? []));

    public void GetFlashOralLessons(Action<bool, List<OralBaseLessonData>>? callback) =>
        Ask<OralFlashLessonResponse>(done => Data.GetFlashOralLessons(nOralCampIndex, done), a => callback?.Invoke(a is not null, a?.flash ?? []));

    public void GetExtendOralLessons(Action<bool, List<OralBaseLessonData>>? callback) =>
        Ask<OralExtendLessonResponse>(done => Data.GetExtendOralLessons(nOralCampIndex, done), a => callback?.Invoke(a is not null, a?.extend ?? []));

    /// <summary>The sentences of the chosen lesson; nothing happens when none is chosen.</summary>
    public void GetOralLessonData(Action<bool, List<OralLessonData>>? callback)
    {
        // Null and an empty Id both end here without the callback, so a caller must not wait for
        // it.
        if (oralLessonData is not { Id: not "" } lesson) return;
        Ask<OralLessonDataResponse>(done => Data.GetOralLessonData(lesson.kind, lesson.level_id, lesson.lesson_id, lesson.pb_type, done),
            a => callback?.Invoke(a is not null, a?.info ?? []));
    }

    public void SaveOralLearnHistory(OralLessonData data) =>
        Data.SaveOralLearnHistory(data.Id, data.kind, data.level_id, data.lesson_id, data.part_id, data.pb_type, 1, null);

    /// <summary>Listens to the child read the sentence; -1 when that could not be scored.</summary>
    public void StartEvaluate(string sentence, Action<bool, float>? callback) => ISpeech.Current.StartEvaluate(sentence, (success, score, error) =>
    {
        if (!success)
        {
            // The log gets the raw error, the person only what Explain makes of it.
            Server.SendAppLog("error", "IFlyTekIOS: " + error);
            Toast(SpeechManager.Explain(error));
        }
        callback?.Invoke(success, success ? score : -1);
    });

    public void StopEvaluate() => ISpeech.Current.StopEvaluate();

    public void PlayRecordedSound() => ISpeech.Current.PlayLastRecording();
}
