using Orvel.Engine;

namespace RoomTasker;

/// <summary>Where waits for the rooms begin. Its receiver is made when it is first needed and stays across scenes.</summary>
public static class RoomTaskerCallback
{
    private static RoomTaskerCallbackReceiver? receiverInstance;

    public static RoomTaskerCallbackReceiver Receiver => receiverInstance.IsAlive() ? receiverInstance : receiverInstance = Make();

    private static RoomTaskerCallbackReceiver Make()
    {
        var holder = new SceneObject("[DontDestory] RoomTaskerHandlerObject");
        holder.KeepAcrossScenes();
        return holder.Add<RoomTaskerCallbackReceiver>();
    }
}
